import type { ReactNode } from 'react';
import { useAppNavigation } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { RouteName } from '@/core/navigation/routes';
import type { DateTimeChoice } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { toNextStep } from '@/domain/booking-entry/toNextStep';
import { useBookListing } from '@/domain/booking-submission/useBookListing';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { useOwnBooking } from '@/domain/bookings/useOwnBooking';
import { usePreBookingChecks } from '@/domain/bookings/usePreBookingChecks';
import { MIN_HOURS } from '@/domain/date-time/length/bookingLength';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import type { PricingTier } from '@/domain/pricing/pricingDetailsQuery';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { formatRoundedDisplayCurrency, roundUpDisplayPrice } from '@/domain/pricing/roundedPrices';
import { describePrice } from '@/screens/App/booking/describePrice';
import { handBack } from '@/screens/App/booking/handBack';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { planNextStep } from './planNextStep';
import { useTimeRangeReport } from './useTimeRangeReport';
import { WaveHeader } from './WaveHeader';

export type DateTimeParams = BookingFlowParams & {
  /** Takes the choice in place of the next step. */
  onNext?(choice: { selectedDate: string; startTime: number; endTime: number }): void;
  /** Draws another footer. */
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

/** What the chosen time costs, and the way on. */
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
  useOwnBooking();
  const { selectedDate } = chosen;
  const startTime = chosen.startTime || 0;
  const endTime = chosen.endTime || 0;

  const bookingConfig = { ...partyOf(params), selectedDate, startTime, endTime };
  const isTimeless = !startTime && !endTime;
  const summary = useStepPrice(listing, params, {
    bookingConfig,
    skip: isTimeless || isPartnershipListing,
  });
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
  const booking = useBookListing({ listing, isPartnershipListing: true, lfl });

  const rate = pricing[0]?.full_modified_price ?? pricing[0]?.modified_price;
  const { formatCurrency } = Localization(listing.country_code);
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

  const isTooShort = !isPartnershipListing && endTime - startTime < MIN_HOURS;
  const disabled = !selectedDate || !startTime || !endTime || isTooShort;
  const isDaily = pricingSchemeUtils.isDailyPricing(listing.currentPoolPrice?.pricing_scheme);

  function onSave() {
    if (!selectedDate) return;
    const choice = { selectedDate, startTime, endTime };

    if (isPartnershipListing) {
      checkoutStore.getState().updateBookingConfig(bookingConfig);
      // Where the programme did not load, the next step asks for it again.
      if (partnership && !partnership.survey?.length) return void booking.bookPartnershipCallback(choice);
      const next = planNextStep({ ...params, pool: listing }, choice, false);
      return navigation.dispatch(toNextStep('SurveyScreen', next.params));
    }
    if (params.onNext) return params.onNext(choice);
    if (isEdit && fromScreen) return handBack(fromScreen as RouteName, { poolDetails: listing, ...choice });

    checkoutStore.getState().updateBookingConfig(bookingConfig);
    // What the opener knew counts only while the server has not spoken of these very hours.
    const isReservation = check.loading || check.error ? params.isReservation === true : !check.isInstant;
    const next = planNextStep({ ...params, pool: listing }, choice, isReservation);
    navigation.dispatch(toNextStep(next.screen, next.params));
  }

  if (params.renderFooter) return params.renderFooter({ disabled, onSave });
  return (
    <PriceWave
      {...price}
      buttonText={isEdit ? 'Save' : 'Continue'}
      disabled={disabled || booking.loading || loadingPartnership || check.loading}
      isLoading={price.isLoading || booking.loading}
      onPress={onSave}
      renderHeader={() => <WaveHeader listing={listing} selectedDate={selectedDate} startTime={startTime} />}
      isPartnershipListing={isPartnershipListing}
      showHourlyPrice={isTimeless}
      timeUnitSuffix={isDaily ? ' / day' : ' / hr'}
    />
  );
}
