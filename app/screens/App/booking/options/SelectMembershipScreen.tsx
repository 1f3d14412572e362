/*
 * Lets the guest book once or start a monthly pass with this visit as its trial. useTrialOffer
 * settles whether there is a pass to offer, by what the guest holds, what is on sale and what has
 * a price. MembershipStep then prices both ways of booking and keeps the choice, which defaults to
 * the trial that came with the params, if one did. Continue first writes the choice to the steps
 * that are already open and then opens the next one. TrialCard shows the offer with its benefits
 * and terms, and opens the sheet that explains it.
 */
import { presets, radius, Text } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, Divider, ScreenLayout, type SheetHandle, SkeletonLoader } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import { updateOpenSteps } from '@/domain/booking-entry/updateOpenSteps';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';
import {
  availableListingPassesFromQueryV2,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';
import { getTrialTerms } from '@/domain/passes/upsell/getTrialTerms';
import { PlanLink } from '@/domain/passes/upsell/PlanLink';
import { TrialExplained } from '@/domain/passes/upsell/TrialExplained';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { usePassesOnSale } from '@/domain/passes/usePassesOnSale';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { describePrice } from '@/screens/App/booking/describePrice';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { openBookingStep } from '@/screens/App/booking/openBookingStep';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { BookingOptionCard } from './BookingOptionCard';
import { getTrialBenefits } from './getTrialBenefits';
import { MembershipBenefitRow } from './MembershipBenefitRow';
import { pickTrialPass } from './pickTrialPass';
import { planAfterMembership } from './planAfterMembership';
import { useHeldPass } from './useHeldPass';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectMembershipScreen: BookingFlowParams;
  }
}

const TITLE = 'Choose how to book';

/** The booking alone, or as the trial of a monthly pass. */
export function SelectMembershipScreen({ route: { params } }: ScreenProps<'SelectMembershipScreen'>) {
  // The listing can come under any of three names in the params, and the first that is set is
  // taken.
  const listing = params.pool ?? params.listing ?? params.poolDetails;
  if (!listing) return <MissingListing title={TITLE} />;
  return <MembershipStep listing={listing} params={params} />;
}

type MembershipStepProps = { listing: BookedListing; params: BookingFlowParams };

function MembershipStep({ listing, params }: MembershipStepProps) {
  const checkout = useOwnCheckout();
  const bookingConfig = toBookingConfig(params);
  const { selectedDate, startTime = 0, endTime = 0 } = bookingConfig;
  // Nobody should start a pass by accident: none is ticked but the one that the guest chose here, or in the checkout.
  const received = params.upsellPassInfo?.hostPass.id;
  // Remembers which trial the params held when the guest chose. An undefined trialId inside a
  // choice means the single booking, while no choice at all means that the params decide.
  const [choice, setChoice] = useState<{ received?: string; trialId?: string }>();
  // With 'A' received and nothing chosen, 'A' is ticked. Choosing the single booking stores {
  // received: 'A' }, so nothing is ticked but that. If the params later bring 'B', the stored
  // choice no longer fits and 'B' is ticked.
  const trialId = choice && choice.received === received ? choice.trialId : received;
  const { offer, heldPass, loading } = useTrialOffer(listing, params, bookingConfig);

  const request = {
    bookingConfig,
    amenityIds: params.premiumAmenities && chosenIdsOf(params.premiumAmenities),
  };
  // Priced whichever way is chosen: it fills its own card and is the previous price in the footer
  // when the trial is ticked.
  const single = useStepPrice(listing, params, request);
  // Differs from the single request by the pass alone, so the gap between the two prices is due to
  // the trial. It is skipped without an offer, as the id would then be NaN.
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

  // The ids must match, so a tick for one pass never carries over to another that is offered in
  // its place. When the offer goes, the single booking is ticked.
  const isTrial = !!offer && offer.hostPass.id === trialId;
  const chosen = isTrial ? trial : single;

  const priceOf = (summary: PricingSummaryResult) => describePrice(summary, listing);
  // Called without a passId for the single booking. isTrial === !!passId then ticks exactly one
  // card: true matches the card with an id, false the one without.
  const describe = (summary: PricingSummaryResult, passId?: string) => ({
    price: priceOf(summary).price,
    isLoading: summary.loading,
    hours: endTime - startTime,
    isSelected: isTrial === !!passId,
    onSelect: () => setChoice({ received, trialId: passId }),
  });

  // The order counts: the choice is settled here, then written to the open steps, and only then
  // does the next step open.
  function navigateToNext() {
    // What can't be ticked now must not be so later, unseen.
    if (!isTrial) setChoice({ received });
    const upsellPassInfo = isTrial ? offer : undefined;
    // Written for a single booking too, with undefined, so that a trial chosen on an earlier visit
    // to this screen doesn't stay behind in the open steps.
    updateOpenSteps(checkout, { upsellPassInfo });
    const next = planAfterMembership(params, listing, upsellPassInfo, check.isReservation);
    openBookingStep(next, listing);
  }

  return (
    <ScreenLayout
      title={TITLE}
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
      <View role="radiogroup" aria-label={TITLE} style={styles.options}>
        {loading && <SkeletonLoader height={360} style={styles.skeleton} />}
        {!loading && offer && (
          <TrialCard
            {...describe(trial, offer.hostPass.id)}
            offer={offer}
            bookingDate={selectedDate}
            guests={sumGuests(bookingConfig)}
            countryCode={listing.country_code}
          />
        )}
        <BookingOptionCard {...describe(single)} title="Single booking" />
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

/** The pass that this booking can start, if any. One whose price is not known is not offered. */
function useTrialOffer(
  listing: BookedListing,
  { availablePasses, availablePassesV2, guestPass, upsellPassInfo }: BookingFlowParams,
  booking: BookingConfig,
) {
  // heldPass has three states here: a pass, null when the guest is known to have none, and
  // undefined while that is open. Only null lets an offer through.
  const { heldPass, loading: loadingOwn } = useHeldPass(listing);
  // One that was offered on the way here may be off sale since.
  const { passes: onSale = availablePasses } = usePassesOnSale(listing.id);
  // Skipped when the params have brought the prices. Whether a pass is still on sale is checked
  // above in any case.
  const { data, loading } = useQuery(passesForListingWithV2AvailablePasses, {
    variables: passesForListingVariablesV2(Number(listing.id), sumGuests(booking)),
    skip: !!availablePassesV2,
    context: ownErrors.context,
  });

  const allPassesPricing = availablePassesV2 ?? availableListingPassesFromQueryV2(data, onSale);
  // Compares the ids as strings, so that 7 and '7' count as the same pass. Gives undefined where a
  // pass has no price, which the filter below uses to drop it.
  const priceOf = (pass: { id: string }) => allPassesPricing.find(({ id }) => String(id) === String(pass.id));
  // Nobody is offered another one while it is not known whether they have one.
  const hostPasses =
    heldPass === null
      ? getAvailableMemberships(onSale, guestPass, booking).filter((pass) => priceOf(pass))
      : [];
  // The trial that the guest already took stays the offer as long as it still suits the booking.
  // Picking afresh could put another pass in its place, and the tick would be lost, as it hangs on
  // the id.
  const earlier = hostPasses.find(({ id }) => id === upsellPassInfo?.hostPass.id);
  const hostPass = earlier ?? pickTrialPass(hostPasses, booking);

  // Undefined when no pass is left, which callers take as no trial to offer. The pass has got
  // through the filter above, so its price is there.
  const offer: UpsellPassInfo | undefined = hostPass && {
    hostPass,
    hostPasses,
    passPricing: priceOf(hostPass),
    allPassesPricing,
  };
  // Waits for the guest's own passes as well as for the prices, so that the placeholder stays
  // until it is known whether a trial may be offered.
  return { offer, heldPass, loading: loading || loadingOwn };
}

/**
 * Mixes what the card reads itself with what it hands on to BookingOptionCard: price, isLoading,
 * hours, isSelected and onSelect are gathered in option and passed through unread.
 */
type TrialCardProps = {
  offer: UpsellPassInfo;
  /** yyyy-MM-dd */
  bookingDate?: string;
  guests: number;
  countryCode: string;
  /**
   * Missing as long as no price can be named.
   */
  price?: string;
  isLoading: boolean;
  hours: number;
  isSelected: boolean;
  onSelect(): void;
};

/** The booking as the first visit of a monthly pass. */
function TrialCard({ offer, bookingDate, guests, countryCode, ...option }: TrialCardProps) {
  // passPricing holds what the server worked out for this party and hostPass what the host
  // entered. The two may differ, so each value below is taken from the one that fits.
  const { hostPass, passPricing } = offer;
  const sheet = useRef<SheetHandle>(null);
  // Depends on the day of the visit as well as on the price: for a booking on July 5, 2025 the
  // test expects an end on July 6. Where no terms come back, the divider goes along with them.
  const terms = getTrialTerms(passPricing, bookingDate, { countryCode });
  // The host's record may hold an amount instead of a percentage.
  const discount = passPricing?.discount ?? hostPass.discount;

  // The sheet is a sibling of the card and not a child, so that it lies outside what the card
  // presents as one option. The link in the subtitle opens it through the ref.
  return (
    <>
      <BookingOptionCard
        {...option}
        title="Book a Vedu Zivu trial"
        subtitle={
          <PlanLink
            plan={`${hostPass.hoursPerMonth ?? 0} hours / month`}
            link="+ How it works"
            linkColor="blue"
            onPress={() => sheet.current?.present()}
          />
        }
      >
        {getTrialBenefits({ ...hostPass, discount }, passPricing?.timeType, guests).map((benefit) => (
          <MembershipBenefitRow key={benefit.icon} {...benefit} />
        ))}
        {terms && (
          <View style={styles.terms}>
            <Divider />
            <Text preset="subheadline-small">{terms}</Text>
          </View>
        )}
      </BookingOptionCard>
      <HowTrialWorksSheet sheetRef={sheet} offer={offer} />
    </>
  );
}

type HowTrialWorksSheetProps = { sheetRef: RefObject<SheetHandle | null>; offer: UpsellPassInfo };

/**
 * Shows one pass and its price. As it gets the same offer as the card, the explanation can't speak
 * of another pass than the one on show.
 */
function HowTrialWorksSheet({ sheetRef, offer }: HowTrialWorksSheetProps) {
  return (
    <CustomSheet
      isModal
      canClose
      useScrollView
      addHorizontalSpacing
      handleComponent={null}
      snapPoints={['90%']}
      sheetRef={sheetRef}
      accessibilityLabel="How your Vedu Zivu trial works"
    >
      <View style={styles.body}>
        <TrialExplained pricing={offer.passPricing} pass={offer.hostPass} />
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  options: { gap: presets[3], paddingTop: presets[2] },
  skeleton: { borderRadius: radius.lg },
  terms: { gap: presets[3] },
  body: { gap: presets[3], paddingBottom: presets[4] },
});
