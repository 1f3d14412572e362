// biome-ignore lint/suspicious/noExplicitAny: each reads the parameters of many routes, or of its own
type Reader = (params: any) => unknown;

/** What routes are about, by all the names under which they are handed it. */
const SUBJECTS: readonly Reader[] = [
  ({ listingId, listingID, poolId, pool, listing, poolDetails }) =>
    listingId ?? listingID ?? poolId ?? pool?.id ?? listing?.id ?? poolDetails?.id,
  ({ bookingId, reservationId, bookingPendingReviewOrId: reviewed, booking, reservation }) =>
    bookingId ?? reservationId ?? reviewed?.id ?? reviewed ?? booking?.id ?? reservation?.id,
  ({ receivers }) => receivers?.[0]?.id,
  ({ pass, passHolder, member, passType }) => pass?.id ?? passHolder?.id ?? member?.id ?? passType,
  ({ review }) => review?.id,
];

/** What else tells one screen of a route from another. */
const OWN_SUBJECTS: { [name: string]: Reader } = {
  AddEditAutomatedMessageTemplate: ({ id }) => id,
  DynamicForm: ({ screen }) => screen,
  SpecialOffers: ({ params }) => params?.bookingId,
  WebViewComponent: ({ url }) => url,
};

/** These hold all listings or bookings. One that they are handed is only to be shown there. */
const HOLDS_ALL = [
  'GuestView',
  'HostView',
  'DailyCalendar',
  'Dips',
  'Earnings',
  'ManageListingScreen',
  'ManageListingScreenV2',
];

/**
 * Whether an open screen is about what another one of its name is to be about. Whoever names nothing means the one that
 * is open.
 */
export function isAboutSame(name: string, open: object = {}, wanted: object = {}) {
  if (HOLDS_ALL.includes(name)) return true;
  const own = OWN_SUBJECTS[name];
  return [...SUBJECTS, ...(own ? [own] : [])].every((read: Reader) => {
    const subject = read(wanted) ?? undefined;
    return subject === undefined || String(subject) === String(read(open));
  });
}
