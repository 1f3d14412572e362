/*
 * Offers a standard booking and, to a guest without a pass, the host's monthly passes. The route
 * brings the listing, the party and the passes known so far; the hooks here replace those passes
 * with a fresh answer from the server. From here the guest goes on to choose a date and time,
 * taking along a pass that can pay for the booking, or to the checkout of a pass. Without a
 * listing the screen has nothing to offer and shows MissingListing, but its hooks still run and
 * must cope with that.
 */
import { CommonActions } from '@react-navigation/native';
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, moderateScale, ResponsiveImage, ScreenLayout, useAppNavigation } from '@/components';
import { findCover } from '@/components/image/findCover';
import { sumGuests } from '@/components/utils/sumGuests';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingPassCard } from '@/domain/booking-entry/pass-sale/ListingPassCard';
import { PassUnderAgeSheet } from '@/domain/booking-entry/pass-sale/PassUnderAgeSheet';
import { useUnlockPass } from '@/domain/booking-entry/pass-sale/useUnlockPass';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import {
  availableListingPassesFromQueryV2,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';
import { usePassesOnSale } from '@/domain/passes/usePassesOnSale';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { formatRoundedDisplayCurrency } from '@/domain/pricing/roundedPrices';
import { usePriceForGuest } from '@/domain/pricing/usePriceForGuest';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { getStandardPrice } from './getStandardPrice';
import { useHeldPass } from './useHeldPass';

/**
 * Adds the route to the shared RootRoutes by interface merging. ScreenProps and the test's
 * RootStackParamList are typed from that module, so the params are declared beside the screen that
 * reads them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectBookingOptionScreen: BookingFlowParams & {
      /** Leads back where the screen was opened without a listing. */
      customOnBack?(): void;
    };
  }
}

const TITLE = 'Select a booking option';

/** A single booking, or one of the host's monthly passes first. */
export function SelectBookingOptionScreen({ route }: ScreenProps<'SelectBookingOptionScreen'>) {
  // These three are taken out of rest because rest is handed on to the next screen: the listing is
  // put back there as pool, and customOnBack belongs to this screen alone.
  const { pool, poolDetails, customOnBack, ...rest } = route.params;
  const listing = pool ?? poolDetails;
  const navigation = useAppNavigation();
  const guests = sumGuests(partyOf(rest));
  // A held pass has two effects below. Any held pass hides the passes on sale, so that no second
  // one is offered; only an active one becomes the guestPass that goes along with the booking. A
  // trial that is still pending therefore does the first and not the second.
  const { heldPass } = useHeldPass(listing);
  const passes = useMonthlyPasses(listing, rest, guests);
  // Called with the pass that may be bought. lfl is added only when it has a value, so that the
  // checkout's params don't carry an empty key.
  const { unlockPass, underAgeSheet } = useUnlockPass((pass) => {
    const { lfl } = rest;
    if (!listing) return;
    navigation.navigate('ListingPoolPassCheckout', { listing, pass, ...(lfl && { lfl }) });
  });
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render. That is why they accept an undefined listing.
  if (!listing) return <MissingListing title={TITLE} onBack={customOnBack} />;

  // All that the guest was offered has gone off sale.
  const areSoldOut = passes.length === 0 && !!rest.availablePassesV2?.length;
  // A pass that was bought on a later screen pays for the booking. A trial does not yet.
  const guestPass = rest.guestPass ?? (heldPass?.isActive ? heldPass : rest.guestPass);
  // pool and guestPass come after rest, so they win over anything of the same name in it. The
  // guestPass may be undefined, which means that nothing pays for the booking yet.
  const selectTime = () =>
    navigation.dispatch(
      CommonActions.navigate('SelectDateTimeScreen', { ...rest, pool: listing, guestPass }),
    );

  return (
    <ScreenLayout
      title={TITLE}
      headerPreset="largeBold"
      addHorizontalSpacing
      safeAreaProps={{ edges: ['top'] }}
      testID="SelectBookingOptionScreen"
    >
      <View style={styles.options}>
        {guestPass && (
          <BookingMembershipCard
            fullWidth
            guestPass={guestPass}
            bookingConfig={rest}
            listingTimezone={listing.time_zone}
          />
        )}
        <StandardBookingCard listing={listing} booking={rest} onPress={selectTime} />
        {!heldPass && !guestPass && !areSoldOut && (
          <>
            <Text preset="subheadline" color="secondary" style={styles.or}>
              Or, try a monthly pass
            </Text>
            {passes.map((pass) => (
              <ListingPassCard key={pass.id} pass={pass} listing={listing} onUnlock={unlockPass} />
            ))}
          </>
        )}
      </View>
      <PassUnderAgeSheet sheetRef={underAgeSheet} listing={listing} />
    </ScreenLayout>
  );
}

/** Those that the listing's page has found stand in until the server has answered. Some may be off sale since. */
function useMonthlyPasses(
  listing: BookedListing | undefined,
  { availablePasses, availablePassesV2 = [] }: BookingFlowParams,
  guests: number,
) {
  // The query carries prices and terms for the party, while this list says what is still on sale.
  // Both are needed, as the answer is read against the list.
  const onSale = usePassesOnSale(listing?.id);
  // cache-and-network shows a cached answer at once and still asks the server, so that a pass gone
  // off sale since is noticed. Without a listing the id would be NaN, hence the skip.
  const { data, previousData } = useQuery(passesForListingWithV2AvailablePasses, {
    variables: passesForListingVariablesV2(Number(listing?.id), guests),
    skip: !listing,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });
  // data is undefined while new variables load, for instance after the party has changed.
  // previousData bridges that gap, so that the screen doesn't fall back to the older passes from
  // the route.
  const answer = data ?? previousData;
  return answer
    ? availableListingPassesFromQueryV2(answer, onSale.passes ?? availablePasses)
    : availablePassesV2;
}

/** What an hour or a day costs, as the listing's page names it. Until that has come, the price before discounts. */
function useStandardPrice(listing: BookedListing, booking: BookingFlowParams) {
  // The party counts twice: it selects the listed price, and further down the row of the pricing
  // that applies to it.
  const guests = sumGuests(partyOf(booking));
  const { pricing, pricingScheme } = usePricingDetails({
    listingId: listing.id,
    ...getPricingDatetimeParams(booking, listing.time_zone),
  });
  // May still be missing, in which case listed is missing as well. The scheme from the pricing
  // details takes precedence over the one that came with the price.
  const known = usePriceForGuest(listing);
  const listed = known && { ...known, pricing_scheme: pricingScheme ?? known.pricing_scheme };
  const { amount, unit } = getStandardPrice(listed, guests);
  // The party's own row in the pricing wins over the listed amount. In the test, $75 turns into
  // $60 once the day has its discount. The unit comes from getStandardPrice in both cases. Since
  // ?? is used and not ||, a modified price of 0 would be kept.
  return { amount: findPriceRow(pricing, guests)?.modified_price ?? amount, unit };
}

type StandardBookingCardProps = { listing: BookedListing; booking: BookingFlowParams; onPress(): void };

/** A booking like any other, by the hour or the day. */
function StandardBookingCard({ listing, booking, onPress }: StandardBookingCardProps) {
  const { images, country_code } = listing;
  const cover = findCover(images);
  // The amount may be missing until a price has come. The card then leaves out the whole price
  // line but keeps its button, so the guest can go on without it. The check is against null and
  // undefined, so 0 would still be shown.
  const { amount, unit } = useStandardPrice(listing, booking);
  const price = formatRoundedDisplayCurrency(Localization(country_code).formatCurrency, amount);

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
        <View style={styles.words}>
          <Text role="heading" preset="title-4" weight="bold">
            Standard booking
          </Text>
          {amount != null && (
            <Text preset="subheadline" color="secondary">
              {`From ${price} ${unit}`}
            </Text>
          )}
        </View>
      </View>
      <Button preset="fullWidthPrimary" text="Select date & time" onPress={onPress} />
    </View>
  );
}

/**
 * Worked out once, when the module loads, and used for both width and height, so that the picture
 * stays square.
 */
const PICTURE = moderateScale(72);

const styles = StyleSheet.create({
  options: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[5] },
  or: { textAlign: 'center' },
  card: {
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1.5,
    borderColor: colors['border-accent'],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderWidth: 3,
    borderColor: colors.white,
    borderRadius: radius.md,
    overflow: 'hidden',
    boxShadow: shadows.control,
  },
  words: { flex: 1, gap: 2 },
});
