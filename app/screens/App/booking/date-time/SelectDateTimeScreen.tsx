/*
 * Lets the guest choose a day and times with one of two pickers, above a footer that holds the
 * price and the next step. The route's parameters give the pickers their starting values. What the
 * store then holds comes back through `useChosenTimes` and goes to the pricing query and to
 * `ScreenPricing`, which does the saving.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { ScreenLayout } from '@/components';
import { Experiments } from '@/core/flags/experiments';
import type { ScreenProps } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { useDaysAvailability } from '@/domain/availability/useDaysAvailability';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { passToUse } from '@/domain/booking-entry/passToUse';
import { AvailabilitySelector } from '@/domain/date-time/AvailabilitySelector';
import { ExperimentalAvailabilitySelector } from '@/domain/date-time/ExperimentalAvailabilitySelector';
import { lengthWithPass } from '@/domain/date-time/length/bookingLength';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { PassIfOwned } from './PassIfOwned';
import { type DateTimeParams, ScreenPricing } from './ScreenPricing';

/**
 * Merges this route into the shared `RootRoutes`, so that the parameters of this screen are typed
 * by name.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectDateTimeScreen: DateTimeParams;
  }
}

/** The footer's height while a notice stands above its price. */
const HEIGHT_WITH_NOTICE = 200;

export function SelectDateTimeScreen({ route }: ScreenProps<'SelectDateTimeScreen'>) {
  const { params } = route;
  const listing = params.pool;
  const { isPartnershipListing = false, selectedDate } = params;
  // Settled once on mounting, so a later change of the experiment cannot swap the picker in the
  // middle of a choice. A partner's listing gets the regular picker.
  const [isLengthFirst] = useState(
    () => !isPartnershipListing && userStore.getState().isUserInExperiment(Experiments.BOOKING_TIMESLOTS),
  );

  // A day on which any time has been agreed needs no notice.
  const bookingId = params.hasAllHours ? params.bookingId : undefined;
  const chosen = useChosenTimes();
  const { nextAvailableDay } = useDaysAvailability({
    listing,
    bookingId,
    incomingSelectedDate: selectedDate,
    skip: !isLengthFirst,
  });
  // The day to price is the one in the store, else the one from the route, else the next available
  // one.
  const { pricing, pricingLoading, retryPricing, offPeakPricing } = usePricingDetails({
    listingId: listing?.id,
    ...getPricingDatetimeParams(
      { ...chosen, selectedDate: chosen.selectedDate || selectedDate || nextAvailableDay },
      listing?.time_zone,
    ),
    skip: isPartnershipListing,
  });

  // A later step can take the pass off, which leaves what was chosen here.
  const [usualLength] = useState(() => lengthWithPass(passToUse(params)));

  // Stands after the hooks because they must run in the same order on each render, with or without
  // a listing; hence the `listing?.id` above.
  if (!listing) return <MissingListing title="Select date and time" />;
  // All three or none: a day with only a start preselects no times. The length-first picker then
  // begins with a length, `flexibleDuration` if there is one and `usualLength` otherwise.
  const hasTimes = !!(selectedDate && params.startTime && params.endTime);
  const picker = {
    listing,
    bookingId,
    selectedDate: selectedDate || undefined,
    selectedTimes: hasTimes ? { start: params.startTime, end: params.endTime } : undefined,
    offPeakPricing,
  };
  return (
    <ScreenLayout
      title="Select date and time"
      headerPreset="largeBold"
      footer={<ScreenPricing {...{ listing, params, chosen, pricing, pricingLoading, retryPricing }} />}
      testID="SelectDateTimeScreen"
    >
      <PassIfOwned {...params} />
      {isLengthFirst ? (
        <ExperimentalAvailabilitySelector
          {...picker}
          isInquiry
          selectedDuration={hasTimes ? undefined : params.flexibleDuration || usualLength}
        />
      ) : (
        <AvailabilitySelector {...picker} isInquiry isPartnershipListing={isPartnershipListing} />
      )}
      <FooterRoom height={HEIGHT_WITH_NOTICE} />
      <ListingPoolPassPurchaseSuccessOverlay />
    </ScreenLayout>
  );
}

/**
 * The picker's choice. A later step on top has a picker of its own that writes to the same store, so the choice is held
 * as it was until the guest comes back.
 */
function useChosenTimes() {
  const isFocused = useIsFocused();
  // `useShallow` returns the previous object while the three values are equal. The comparison by
  // identity below depends on that: a new object on each render would set the state without end.
  const current = useSelectDateTimeStore(
    useShallow(({ selectedDate, startTime, endTime }) => ({ selectedDate, startTime, endTime })),
  );
  const [kept, setKept] = useState(current);
  // Set while rendering and not in an effect, so that the copy is already current when the focus
  // goes. From then on, what a later step writes to the store does not reach this screen's price
  // or button.
  if (isFocused && kept !== current) setKept(current);
  return isFocused ? current : kept;
}
