/**
 * Brings a host's booking into the one shape that the decline sheet reads. The booking's and the
 * user's ids become strings, and missing amounts become 0. Earnings fall back in order: a null
 * host_will_earn with a host_can_earn of 80 gives 80, while a real 0 stays 0, since ?? passes over
 * null and undefined only.
 */
type Id = string | number;

type HostBooking = {
  id: Id;
  status: number;
  host_will_earn?: number | null;
  edited_fields?: { host_can_earn?: number | null } | null;
  guest_pass_id?: Id | null;
  reservation_price_total?: number | null;
  poolPrivate?: { id: Id; country_code: string; listingType?: { id: string; name: string } | null } | null;
  user: { id: Id; firstname: string; formatted_name: string; img_url?: string | null };
};

/** What the sheet that declines a request reads of it, whichever list or screen it is opened from. */
export function toHostCancelRequestReservation({ id, status, user, poolPrivate, ...booking }: HostBooking) {
  // Picked by name, so other fields on the user are not carried along.
  const { firstname, formatted_name, img_url } = user;
  return {
    id: String(id),
    status,
    host_will_earn: booking.host_will_earn ?? booking.edited_fields?.host_can_earn ?? 0,
    guest_pass_id: booking.guest_pass_id,
    reservation_price_total: booking.reservation_price_total ?? 0,
    poolPrivate: poolPrivate
      ? { id: poolPrivate.id, country_code: poolPrivate.country_code, listingType: poolPrivate.listingType }
      : null,
    user: { id: String(user.id), firstname, formatted_name, img_url },
  };
}

export type HostCancelRequestReservation = ReturnType<typeof toHostCancelRequestReservation>;
