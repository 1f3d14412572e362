import type { BookedParty } from '@/domain/reservations/readParty';

/** What a host's card reads of a booking. Times are yyyy-MM-dd HH:mm:ss in UTC, those of a change ISO texts. */
export type HostReservation = BookedParty & {
  id: string;
  status: number;
  start_datetime_utc: string;
  end_datetime_utc: string;
  created_at: string;
  /** In hours. */
  expiration_limit?: number | null;
  host_will_earn?: number | null;
  cancelled_by?: string | number | null;
  cancelled_by_role?: string | null;
  user: { id: string; firstname: string; formatted_name: string };
  guest_last_name?: string | null;
  poolPrivate: {
    /** Empty for a listing that is gone. */
    id: string;
    title: string;
    time_zone?: string | null;
    country_code: string;
  };
  current_premium_amenities?:
    | readonly { is_pending_approval?: boolean | null; amenity: { id: string } }[]
    | null;
  /** What a change that waits for its answer asks for. */
  edited_fields?:
    | ({ [Field in keyof BookedParty]?: number | null } & {
        start_datetime?: string | null;
        end_datetime?: string | null;
        host_can_earn?: number | null;
      })
    | null;
  booking_update_request?: { requested_by?: { id: string } | null } | null;
};
