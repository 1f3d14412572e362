/** A partner programme: a listing type with its own look and its own way to book. */
export type Partnership = {
  id: number;
  name: string;
  active: boolean;
  listingTypeId: number;
  listingTypeName: string;
  bannerToInsert?: string | null;
  listingHeroIcon?: string | null;
  mobileBannerToInsert?: string | null;
  sponsoredBy?: string | null;
  icon?: string | null;
  /** Without it the programme is sold out. */
  hasExplicitAvailability: boolean;
  hasWaitListBooking: boolean;
  colorTheme?: string | null;
  /** Asked before a booking: question texts by answer key. */
  survey?: Record<string, string>[] | null;
  showBanners: boolean;
  submitCaption?: string | null;
  pdpHighlightMsgTitle?: string | null;
  pdpHighlightMsgBody?: string | null;
  isPriced: boolean;
};

/** Tells a programme from the refusal that the server may send in its place. */
export const isActivePartnership = <Answer extends { __typename?: string }>(
  answer: Answer | null | undefined,
): answer is Answer & Partnership => answer?.__typename === 'Partnership';

export const findPartnership = (partnerships: readonly Partnership[], listingType?: string | null) =>
  partnerships.find(({ listingTypeName }) => listingTypeName === listingType);
