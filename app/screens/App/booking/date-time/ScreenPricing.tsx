/*
 * Prices the chosen time in the footer of the date and time step and decides where its button
 * leads. While no times are chosen, a rate from `pricing` takes the place of the booking's
 * summary. A press first checks that the visit has not begun, then goes to the partner's
 * programme, to `onNext`, back to the screen that asked for an edit, or on to the planned step.
 * Only the first and the last of these write to the checkout store.
 */
import { CommonActions } from '@react-navigation/native';
import { presets, Spacer } from 'korvane';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, horizontalSpacing, useAppNavigation } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { shouldShowAdvanceNoticeWarning } from '@/components/utils/time/shouldShowAdvanceNoticeWarning';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { Localization } from '@/core/localization/Localization';
import type { RouteName } from '@/core/navigation/routes';
import type { DateTimeChoice } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { entryFlags } from '@/domain/booking-entry/entryFlags';
import { trackTimeRange } from '@/domain/booking-entry/trackTimeRange';
import { updateOpenSteps } from '@/domain/booking-entry/updateOpenSteps';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import { tellOfBegunVisit, withoutBegunVisit } from '@/domain/booking-entry/withoutBegunVisit';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { MIN_HOURS } from '@/domain/date-time/length/bookingLength';
import { shareChoice } from '@/domain/date-time/pickerTurns';
import { dropHours } from '@/domain/date-time/storeHours';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { AdvanceNotice } from '@/domain/price-breakdown/AdvanceNotice';
import { DailyBookingNotice } from '@/domain/price-breakdown/DailyBookingNotice';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import type { PricingTier } from '@/domain/pricing/pricingDetailsQuery';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { formatRoundedDisplayCurrency, roundUpDisplayPrice } from '@/domain/pricing/roundedPrices';
import { describePrice } from '@/screens/App/booking/describePrice';
import { handBack } from '@/screens/App/booking/handBack';
import { useJoinProgramme } from '@/screens/App/booking/useJoinProgramme';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { planNextStep } from './planNextStep';

export type DateTimeParams = BookingFlowParams & {
  /** Takes the choice in place of the next step. */
  onNext?(choice: { selectedDate: string; startTime: number; endTime: number }): void;
  /** Draws a footer in place of this one. */
  renderFooter?(footer: { disabled: boolean; onSave(): void }): ReactNode;
};

type Props = {
  listing: BookedListing;
  params: DateTimeParams;
  chosen: DateTimeChoice;
  /** What an hour or a day costs, until times are chosen. */
  pricing?: readonly PricingTier[];
  pricingLoading: boolean;
  retryPricing(): void;
};

/** The price of the chosen time, and the button to the next step. */
export function ScreenPricing({
  listing,
  params,
  chosen,
  pricing = [],
  pricingLoading,
  retryPricing,
}: Props) {
  const { isPartnershipListing = false, isEdit, fromScreen, lfl } = params;
  const navigation = useAppNavigation();
  const checkout = useOwnCheckout();
  const { selectedDate } = chosen;
  // Missing times become 0, which the checks below read as not chosen.
  const startTime = chosen.startTime || 0;
  const endTime = chosen.endTime || 0;

  const bookingConfig = { ...partyOf(params), selectedDate, startTime, endTime };
  // True only while both are missing, so a start without an end already leaves the rate behind and
  // asks for the summary.
  const isTimeless = !startTime && !endTime;
  const summary = useStepPrice(listing, params, {
    bookingConfig,
    skip: isTimeless || isPartnershipListing,
  });
  // Skipped for a partner's listing, where `onSave` passes `false` to `planNextStep` in place of
  // `check.isReservation`.
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
    instantOverride: params.instantOverride,
    skip: isPartnershipListing,
  });
  const { partnershipForListingTypeId: partnership, loading: loadingPartnership } = useActivePartnerships(
    !isPartnershipListing,
    Number(listing.listingType.id),
  );
  const { join, isJoining } = useJoinProgramme(listing, lfl);

  const row = findPriceRow(pricing, sumGuests(bookingConfig));
  // `??` lets a rate of 0 stand as a price. A null rate means that no row fits the party, or that
  // its row has no price.
  const rate = row?.full_modified_price ?? row?.modified_price;
  const { formatCurrency } = Localization(listing.country_code);
  // The order of the spreads matters: without times, the second replaces the summary's price,
  // loading state and retry. A missing rate stays undefined and is not formatted as zero, and
  // retrying then reloads `pricing`.
  const price = {
    ...describePrice(summary, listing),
    ...(isTimeless && {
      price: rate == null ? undefined : formatRoundedDisplayCurrency(formatCurrency, rate),
      isLoading: pricingLoading && rate == null,
      onRetry: rate == null ? retryPricing : undefined,
    }),
  };
  useTimeRangeReport({
    listingId: listing.id,
    startTime,
    endTime,
    displayedPriceTotal: roundUpDisplayPrice(summary.subtotal),
    fromScreen,
  });

  // Times count in hours, so 10 to 12 gives 2 to hold against `MIN_HOURS`. A partner's listing has
  // no such minimum here.
  const isTooShort = !isPartnershipListing && endTime - startTime < MIN_HOURS;
  // A footer from `renderFooter` gets just this. The regular button also waits for joining, the
  // partnership and the checks.
  const disabled = !selectedDate || !startTime || !endTime || isTooShort;
  const isDaily = pricingSchemeUtils.isDailyPricing(listing.currentPoolPrice?.pricing_scheme);

  function onSave() {
    if (!selectedDate) return;
    const choice = { selectedDate, startTime, endTime };
    // Compared by identity: getting the very same `choice` back means that the visit has not
    // begun. It is checked on the press because the clock runs on while the screen is open.
    // Dropping the hours disables the button until new ones are chosen.
    if (withoutBegunVisit(choice, listing.time_zone) !== choice) {
      dropHours();
      return tellOfBegunVisit();
    }

    // Stands before `onNext` and `isEdit`, so neither has a say for a partner's listing. Only the
    // parameters of the planned step are used: the guest joins at once where the survey is empty,
    // and goes to the survey otherwise.
    if (isPartnershipListing) {
      checkout.getState().updateBookingConfig(bookingConfig);
      const next = planNextStep({ ...params, pool: listing }, choice, false);
      // Where the partner's programme did not load, the next step asks for it again.
      if (partnership && !partnership.survey?.length) return join(partnership, next.params);
      return navigation.dispatch(CommonActions.navigate('SurveyScreen', next.params));
    }
    if (params.onNext) return params.onNext(choice);
    // An edit hands the choice back and leaves the checkout store as it is. Without `fromScreen`
    // there is no screen to return to, so it goes on like a new booking.
    if (isEdit && fromScreen) return handBack(fromScreen as RouteName, { poolDetails: listing, ...choice });

    // These updates come before the navigation, so that the next step already finds the new choice
    // when it opens.
    checkout.getState().updateBookingConfig(bookingConfig);
    shareChoice(listing.id);
    updateOpenSteps(checkout, choice);
    const next = planNextStep({ ...params, pool: listing }, choice, check.isReservation);
    navigation.dispatch(CommonActions.navigate(next.screen, next.params));
  }

  // Stands after the hooks, so a footer of the caller's own changes neither their order nor the
  // reports of chosen times.
  if (params.renderFooter) return params.renderFooter({ disabled, onSave });
  return (
    <PriceWave
      {...price}
      buttonText={isEdit ? 'Save' : 'Continue'}
      disabled={disabled || isJoining || loadingPartnership || check.loading}
      isLoading={price.isLoading || isJoining}
      onPress={onSave}
      renderHeader={() => (
        <WaveHeader
          listing={listing}
          selectedDate={selectedDate}
          startTime={startTime}
          needsNotice={!(check.isApproved && params.hasAllHours)}
        />
      )}
      isPartnershipListing={isPartnershipListing}
      showHourlyPrice={isTimeless}
      timeUnitSuffix={isDaily ? ' / day' : ' / hr'}
    />
  );
}

type Report = {
  listingId?: string;
  startTime?: number | null;
  endTime?: number | null;
  displayedPriceTotal: number;
  fromScreen?: string;
};

/** Reports each pair of times that the guest settles on, and once more when its price is known. */
function useTimeRangeReport({ listingId, startTime, endTime, displayedPriceTotal, fromScreen }: Report) {
  const { searchId } = useSearchAnalytics();

  // Runs again only when a dependency changes, so a render with the same times and price reports
  // nothing. Times of 10 and 12 are reported with the total known at that moment, and again when
  // the total changes. A new value in `searchId.current` does not trigger a report by itself.
  useEffect(() => {
    if (!startTime || !endTime) return;
    void trackTimeRange({
      listingId,
      beginTime: startTime,
      endTime,
      displayedPriceTotal,
      searchId: searchId.current,
      ...entryFlags(fromScreen, 'PoolDetailsLong'),
    });
  }, [listingId, startTime, endTime, displayedPriceTotal, searchId, fromScreen]);
}

type WaveHeaderProps = {
  listing: BookedListing;
  selectedDate?: string;
  startTime?: number | null;
  /** Not where the host has said yes to any time of that day. */
  needsNotice: boolean;
};

/** Above the price: notices of a whole-day booking, or of a time that can soon no longer be booked. */
function WaveHeader({ listing, selectedDate, startTime, needsNotice }: WaveHeaderProps) {
  const isDaily = pricingSchemeUtils.isDailyPricing(listing.currentPoolPrice?.pricing_scheme);
  // Where no notice is needed, 0 takes the place of the listing's own value; the day and time are
  // still passed.
  const { shouldShow, warning } = shouldShowAdvanceNoticeWarning({
    advanceNotice: needsNotice ? listing.advance_notice : 0,
    date: selectedDate,
    startTime,
    timeZone: listing.time_zone,
  });
  // Leaving here also keeps the divider and spacer away when there is no notice to set apart.
  if (!isDaily && !shouldShow) return null;

  return (
    <View style={styles.notices}>
      {isDaily && <DailyBookingNotice />}
      {shouldShow && !!warning && <AdvanceNotice warning={warning} />}
      <Divider />
      <Spacer height={1} />
    </View>
  );
}

const styles = StyleSheet.create({
  notices: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
