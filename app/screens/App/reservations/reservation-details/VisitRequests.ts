/** What whoever opens a reservation may ask it to do, once. */
export type VisitRequests = {
  refresh?: boolean;
  successfulCheckIn?: boolean;
  /** The booking was just called off, and began a pass. */
  tellOfCancelledPass?: boolean;
  goToReview?: boolean;
  /** Brings the host's answer to a request into view. */
  scrollToAcceptRequest?: boolean;
  /** Brings a change that waits for its answer into view. */
  goToEditRequest?: boolean;
  openInitiateRefundModal?: boolean;
  openRequestRefundModal?: boolean;
};

export const NO_REQUESTS = {
  refresh: false,
  successfulCheckIn: false,
  tellOfCancelledPass: false,
  goToReview: false,
  scrollToAcceptRequest: false,
  goToEditRequest: false,
  openInitiateRefundModal: false,
  openRequestRefundModal: false,
} satisfies Required<VisitRequests>;

export const hasRequests = (visit: VisitRequests) =>
  (Object.keys(NO_REQUESTS) as (keyof VisitRequests)[]).some((name) => visit[name]);
