/*
 * Draws panels from the details of a reservation, for the most part once for each state they can
 * be in. The demos map over a short list of states and pass made-up reservations with just the
 * fields given here. A single pool is shared by the deposit and the pass, and the deposit's end
 * time is worked out on rendering. Nothing is loaded here, and the one callback that is passed
 * does nothing.
 */
import { millisecondsInDay } from 'date-fns/constants';
import { toSqlTime } from '@/components/utils/time/serverTimes';
import { MembershipUpsoldRow } from '@/domain/passes/booking/MembershipUpsoldRow';
import { ReservationHasChanges } from '@/domain/reservations/ReservationHasChanges';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { Amenity } from '@/screens/App/reservations/reservation-details/amenities/Amenity';
import type { Deposit } from '@/screens/App/reservations/reservation-details/sections/describeDeposit';
import { ReservationDetailsSecurityDeposit } from '@/screens/App/reservations/reservation-details/sections/ReservationDetailsSecurityDeposit';

/**
 * Shared by two demos, so a change of country or zone reaches both the deposit and the pass.
 */
const poolPrivate = { id: '1', country_code: 'US', time_zone: 'America/Los_Angeles' };

/**
 * Each entry holds only what differs from the open deposit of 15000 set up in the demo. The first
 * refund returns all of it, the second 5000, which leaves 10000; the resolved one has a claim of
 * 10000.
 */
const DEPOSITS: Partial<Deposit>[] = [
  { status: 'open' },
  { status: 'refunded', refunded_amount_minor: 15000 },
  { status: 'refunded', refunded_amount_minor: 5000 },
  { status: 'resolved', claim_amount_minor: 10000 },
  { status: 'under_review' },
];

/**
 * Gives the time twelve hours before the call, half of a day in milliseconds, which may still be
 * today's date. Being a function, it is worked out anew on each render instead of once when the
 * module loads.
 */
const endedYesterday = () => toSqlTime(Date.now() - millisecondsInDay / 2);

/**
 * `never` fits every type, so the cast lets an amenity pass with nothing but a name. Any other
 * field that the component comes to read will be undefined, without a word from the type checker.
 */
const amenity = { name: 'Hot tub' } as never;

export const reservationPanels: Exhibit[] = [
  {
    name: 'ReservationHasChanges',
    from: '@/domain/reservations/ReservationHasChanges',
    use: 'A change that waits for an answer, and the way to it.',
    // The booking id is fixed, and going back leads nowhere.
    Demo: () => (
      <ReservationHasChanges bookingId={1} label="Your guest has requested a change" backAction={() => {}} />
    ),
  },
  {
    name: 'ReservationDetailsSecurityDeposit',
    from: '@/screens/App/reservations/reservation-details/sections/ReservationDetailsSecurityDeposit',
    use: 'What a host holds of a guest, and until when it can be claimed.',
    // The deposit is spread over the defaults, so { status: 'refunded', refunded_amount_minor:
    // 5000 } keeps the amount of 15000 and a null claim. The whole entry serves as key because two
    // of them share the status "refunded", and with it the caption.
    Demo: () =>
      DEPOSITS.map((deposit) => (
        <Specimen key={JSON.stringify(deposit)} caption={`status: ${deposit.status}`}>
          <ReservationDetailsSecurityDeposit
            reservation={{
              id: '1',
              end_datetime_utc: endedYesterday(),
              poolPrivate,
              security_deposit: {
                amount_minor: 15000,
                refunded_amount_minor: null,
                claim_amount_minor: null,
                status: 'open',
                ...deposit,
              },
            }}
          />
        </Specimen>
      )),
  },
  {
    name: 'MembershipUpsoldRow',
    from: '@/domain/passes/booking/MembershipUpsoldRow',
    use: 'For hosts: the pass that was sold with a booking.',
    // React needs a string or number as key, hence `String`. The reservation is the same both
    // times, so the flag alone makes the difference.
    Demo: () =>
      [false, true].map((hasToAcceptChanges) => (
        <Specimen key={String(hasToAcceptChanges)} caption={`hasToAcceptChanges: ${hasToAcceptChanges}`}>
          <MembershipUpsoldRow
            hasToAcceptChanges={hasToAcceptChanges}
            reservation={{
              guestPassName: 'Olive Grove - Weekday',
              guestPass: { price_no_fees: 120 },
              poolPrivate,
            }}
          />
        </Specimen>
      )),
  },
  {
    name: 'Amenity',
    from: '@/screens/App/reservations/reservation-details/amenities/Amenity',
    use: 'An extra of a reservation, booked or still to be had.',
    // The booked look comes first. Pill text and price are passed in both cases, which leaves it
    // to Amenity what to show of them.
    Demo: () =>
      [true, false].map((selected) => (
        <Specimen key={String(selected)} caption={`selected: ${selected}`}>
          <Amenity
            item={{ title: 'Hot tub', amenity }}
            selected={selected}
            passPillText="Free for 2 hours with Pass"
            priceString="$15/hr"
          />
        </Specimen>
      )),
  },
];
