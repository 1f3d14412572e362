/*
 * Shows the price of the party, a note on whether it is confirmed at once, and the button that
 * leads on. The counts come from the screen above and feed both the price and the pre-booking
 * checks. A press does not navigate by itself: it raises `isLeaving`, and an effect calls
 * `confirm` once the counts have settled and any answer that is needed has arrived. `confirm` then
 * hands an edited party back to the screen that asked for it, or saves the party in the checkout
 * and opens the next step.
 */
import { colors, presets } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { entryFlags } from '@/domain/booking-entry/entryFlags';
import { trackGuestsConfirmed, trackGuestsDisplayed } from '@/domain/booking-entry/trackGuests';
import { updateOpenSteps } from '@/domain/booking-entry/updateOpenSteps';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { GUEST_ROWS } from '@/domain/bookings/guests/guestRows';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { BookingNotice } from '@/domain/price-breakdown/BookingNotice';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import { describePrice } from '@/screens/App/booking/describePrice';
import { handBack } from '@/screens/App/booking/handBack';
import { openBookingStep } from '@/screens/App/booking/openBookingStep';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { planAfterGuests } from './planAfterGuests';

type Props = {
  listing: BookedListing;
  params: BookingFlowParams;
  counts: GuestCounts;
  /** The counts as the guest leaves them, which `counts` may still lag behind. */
  settle(): GuestCounts;
};

/** The party's price, whether it is confirmed at once, and the button to the next step. */
export function GuestsFooter({ listing, params, counts, settle }: Props) {
  const { isPartnershipListing = false, isEdit, fromScreen } = params;
  const { selectedDate, startTime, endTime, flexibleDuration } = params;
  const checkout = useOwnCheckout();
  const { searchId } = useSearchAnalytics();

  const visit = { selectedDate, startTime, endTime };
  const isTimeless = !selectedDate || !startTime || !endTime;
  // Without a whole visit there is nothing to price or check, so both hooks are told to skip, as
  // they are for partnership listings.
  const skip = isPartnershipListing || isTimeless;
  const summary = useStepPrice(listing, params, { bookingConfig: { ...visit, ...counts }, skip });
  const check = usePreBookingChecks({
    ...visit,
    ...counts,
    poolId: listing.id,
    timeZone: listing.time_zone,
    instantOverride: params.instantOverride,
    skip,
  });

  const report = {
    listing,
    enteredFrom: fromScreen,
    entry: entryFlags(fromScreen, 'SelectDateTimeScreen'),
    totalPriceDisplayed: summary.subtotal,
  };
  // An effect event reads the counts and the price of the latest render, so the effect below can
  // depend on `isLoading` alone.
  const reportDisplay = useEffectEvent(() => {
    // Worked out from the listing, not from the check: with an `instant_group_size` of 4, a sum of
    // 4 is eligible and 5 is not.
    const isInstantBookingEligible =
      listing.default_instant_booking && sumGuests(counts) <= listing.instant_group_size;
    void trackGuestsDisplayed({ ...report, searchId: searchId.current, isInstantBookingEligible });
  });
  // Holds the report to one for each mount, however often a changed party makes the price load
  // again.
  const isReported = useRef(false);
  const isLoading = summary.loading || check.loading;
  useEffect(() => {
    if (isLoading || isReported.current) return;
    isReported.current = true;
    reportDisplay();
  }, [isLoading]);

  function confirm() {
    // This stays undefined when the check has failed, and is passed on like that to the next step.
    const { isReservation } = check;
    void trackGuestsConfirmed(counts, {
      ...report,
      searchId: searchId.current,
      isInstantBookingEligible: !isReservation,
    });

    // An edit leaves here, before the checkout is touched, so a booking in progress keeps its own
    // party and times.
    if (isEdit && fromScreen) {
      return handBack(fromScreen, { poolDetails: listing, ...counts, isReservation });
    }
    checkout.getState().updateBookingConfig({ ...visit, flexibleDuration, ...counts });
    // `hasPartyStep` is the flag that makes `planNextStep` choose the guests step whatever the
    // size of the party.
    updateOpenSteps(checkout, { ...counts, hasPartyStep: true });
    const next = planAfterGuests(params, listing, counts, isReservation);
    openBookingStep(next, listing);
  }

  const isFocused = useIsScreenFocused();
  const [isLeaving, setIsLeaving] = useState(false);
  // Once another screen covers this one, the press is forgotten. Otherwise a late answer would
  // navigate from beneath it.
  if (isLeaving && !isFocused) setIsLeaving(false);
  // An edit books nothing yet, so it needs no answer about its party.
  const mustWait = check.loading && !isEdit;
  // Each drawing may bring the last counts, or the answer about them.
  useEffect(() => {
    if (!isLeaving) return;
    // If `settle` gives 5 adults while `counts` still says 4, the effect stops here, and the
    // render that brings the 5 runs it again.
    const chosen = settle();
    const isSettled = GUEST_ROWS.every(({ kind }) => chosen[kind] === counts[kind]);
    if (!isSettled || mustWait) return;
    // Lowered before `confirm`, so that the effect of the next render does not confirm a second
    // time.
    setIsLeaving(false);
    confirm();
  });

  // A question to the host books nothing, and an inquiry that they have accepted already is as good as confirmed.
  const tellsInstant = !check.isApproved && fromScreen !== 'ContactHost';
  return (
    <PriceWave
      buttonText={isEdit ? 'Save' : 'Continue'}
      isBusy={isLeaving && mustWait}
      onPress={() => setIsLeaving(true)}
      isPartnershipListing={skip}
      {...describePrice(summary, listing)}
      renderHeader={() =>
        tellsInstant && <InstantNote isInstant={check.isInstant} isChecking={check.loading} />
      }
    />
  );
}

type InstantNoteProps = { isInstant?: boolean; isChecking: boolean };

/** Whether this party is confirmed at once. While that is asked anew, the last answer fades but keeps its place. */
function InstantNote({ isInstant, isChecking }: InstantNoteProps) {
  const [answer, setAnswer] = useState<boolean>();
  // Setting state while rendering ends by itself here, since on the repeated render both values
  // are equal.
  if (!isChecking && answer !== isInstant) setAnswer(isInstant);

  return (
    <View
      aria-live="polite"
      style={[styles.note, answer === undefined ? styles.unseen : isChecking && styles.old]}
    >
      {answer === false ? (
        <BookingNotice icon="Hourglass" color={colors['accent-500']}>
          The host is asked first
        </BookingNotice>
      ) : (
        <BookingNotice icon="InstantBook" color={colors['accent-500']}>
          Confirmed right away
        </BookingNotice>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  old: { opacity: 0.4 },
  unseen: { opacity: 0 },
});
