import { isDeepEqual } from '@/core/isDeepEqual';
import { tellUndone } from '@/core/toast/tellRefusal';
import { type BookedParty, readParty } from './readParty';

type Request = BookedParty & {
  status: number;
  start_datetime_utc: string;
  end_datetime_utc: string;
  current_premium_amenities: readonly { id: string }[];
  host_will_earn?: number | null;
  booking_update_request?: { id: string } | null;
  edited_fields?: object | null;
};

/**
 * What the other side asks for: the booking itself, or a change of it. Of a change, a card has loaded less than the
 * booking's page.
 */
const readWish = (reservation: Request, { edited_fields: loaded }: Request) => [
  reservation.start_datetime_utc,
  reservation.end_datetime_utc,
  readParty(reservation),
  reservation.current_premium_amenities.map(({ id }) => id),
  reservation.host_will_earn,
  reservation.booking_update_request?.id,
  reservation.edited_fields && pick(reservation.edited_fields, loaded ?? {}),
];

const pick = (record: object, loaded: object) =>
  Object.fromEntries(Object.entries(record).filter(([field]) => field in loaded));

/**
 * Whether the request is still the one on the screen. A yes or a no names no terms, so where they have changed, the
 * person is asked to look again. A request that is gone counts as shown: the server refuses the answer, and says why.
 */
export function isAsShown(shown: Request, latest: Request | undefined): boolean {
  const isGone = latest?.status !== shown.status || (!!shown.edited_fields && !latest.edited_fields);
  if (latest && (isGone || isDeepEqual(readWish(latest, shown), readWish(shown, shown)))) return true;
  const message = latest && 'This request has changed. Please check it again before you answer.';
  return !tellUndone({ done: false, message });
}
