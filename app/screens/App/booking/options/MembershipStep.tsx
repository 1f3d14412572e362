/*
 * Lets the guest choose between a single booking and the trial of a pass, and leads on with that
 * choice. The trial offer has to be looked up first, because the id of its pass goes into the
 * second of the two price requests. The cards and the footer read the same two summaries, so the
 * footer agrees with the card that is ticked. The choice is local state and reaches the next step
 * through planAfterMembership when Continue is pressed.
 */
import { presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, SkeletonLoader, useAppNavigation } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import { toNextStep } from '@/domain/booking-entry/toNextStep';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import { useOwnBooking } from '@/domain/bookings/useOwnBooking';
import { usePreBookingChecks } from '@/domain/bookings/usePreBookingChecks';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { describePrice } from '@/screens/App/booking/describePrice';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { BookingOptionCard } from './BookingOptionCard';
import { planAfterMembership } from './planAfterMembership';
import { TrialCard } from './TrialCard';
import { useTrialOffer } from './useTrialOffer';

export const MEMBERSHIP_TITLE = 'Choose how to book';

type Props = { listing: BookedListing; params: BookingFlowParams };

export function MembershipStep({ listing, params }: Props) {
  const bookingConfig = toBookingConfig(params);
  // Missing times count as 0, so that the hours worked out below are a number and not NaN.
  const { selectedDate, startTime = 0, endTime = 0 } = bookingConfig;
  const navigation = useAppNavigation();
  useOwnBooking();
  // Nobody starts a pass by overlooking it.
  const [option, setOption] = useState<'membership' | 'oneTime'>('oneTime');
  const { offer, heldPass, loading } = useTrialOffer(listing, params, bookingConfig);

  // Shared by both price requests, so that the two cards compare the same visit with the same
  // amenities.
  const request = {
    bookingConfig,
    amenityIds: params.premiumAmenities && chosenIdsOf(params.premiumAmenities),
  };
  const single = useStepPrice(listing, params, request);
  // Without an offer the id would be Number(undefined), which is NaN, so the request is skipped
  // until there is one.
  const trial = useStepPrice(listing, params, {
    ...request,
    upsellPassId: Number(offer?.hostPass.id),
    skip: !offer,
  });
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
    instantOverride: params.instantOverride,
  });

  // An offer can disappear after it was chosen. As the choice is derived from both, the single
  // booking is then the one that is ticked, priced in the footer and passed on.
  const isTrial = option === 'membership' && !!offer;
  const chosen = isTrial ? trial : single;

  const priceOf = (summary: PricingSummaryResult) => describePrice(summary, listing);
  // Gives a card its props. The name is compared with the derived choice and not with option
  // itself: with 'membership' chosen but no offer, 'oneTime' is the selected one. Of the two names
  // exactly one matches at a time.
  const describe = (summary: PricingSummaryResult, name: typeof option) => ({
    price: priceOf(summary).price,
    isLoading: summary.loading,
    hours: endTime - startTime,
    isSelected: name === (isTrial ? 'membership' : 'oneTime'),
    onSelect: () => setOption(name),
  });

  function navigateToNext() {
    // An undefined offer is what tells the plan that the guest books without a trial, even where
    // one was on show.
    const next = planAfterMembership(params, listing, isTrial ? offer : undefined, check);
    navigation.dispatch(toNextStep(next.screen, next.params));
  }

  return (
    <ScreenLayout
      title={MEMBERSHIP_TITLE}
      headerPreset="largeBold"
      addHorizontalSpacing
      footer={
        <PriceWave
          buttonText="Continue"
          onPress={navigateToNext}
          {...priceOf(chosen)}
          previousPrice={isTrial ? priceOf(single).price : undefined}
          showDiscount={isTrial}
        />
      }
      testID="SelectMembershipScreen"
    >
      <View role="radiogroup" aria-label={MEMBERSHIP_TITLE} style={styles.options}>
        {loading && <SkeletonLoader height={360} style={styles.skeleton} />}
        {!loading && offer && (
          <TrialCard
            {...describe(trial, 'membership')}
            offer={offer}
            bookingDate={selectedDate}
            guests={sumGuests(bookingConfig)}
            countryCode={listing.country_code}
          />
        )}
        <BookingOptionCard {...describe(single, 'oneTime')} title="Single booking" />
        {heldPass && (
          <Text preset="subheadline" color="secondary">
            You already have a pass for this space, so there is no trial to start.
          </Text>
        )}
      </View>
      <FooterRoom />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  options: { gap: presets[3], paddingTop: presets[2] },
  skeleton: { borderRadius: radius.lg },
});
