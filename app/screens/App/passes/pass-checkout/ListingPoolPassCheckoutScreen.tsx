/*
 * Sells a month of a listing's pass, and tells the guest what is charged today, how long the pass
 * runs and whether it renews. The route brings the listing and the pass, usePassMonth adds the
 * dates, and useFullPass the details that the route's record lacks. The payment section writes the
 * chosen method into the screen's state, from where it goes to useListingPassPurchase together
 * with the last day on display. That hook returns the total, the error and the function behind the
 * pay button.
 */
import { Image } from 'expo-image';
import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, moderateScale } from '@/components';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getPoolPassSmallCardSrc } from '@/domain/passes/kinds/passKindRules';
import {
  availableListingPassesFromQuery,
  type ListingPass,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import { listingPassTitle } from '@/domain/passes/listingPassTitle';
import { getListingPassDiscountDetails } from '@/domain/passes/prices/listingPassPrices';
import { checkoutListingPassPerksCheckout } from '@/domain/passes/terms/listingPassPerks';
import { amenityTextForOwnedPass, textForVisit } from '@/domain/passes/terms/passTexts';
import { usePassMonth } from '@/domain/passes/usePassMonth';
import { AppliesCard } from './AppliesCard';
import { useListingPassPurchase } from './purchase/useListingPassPurchase';
import { AgreementLine } from './shared/AgreementLine';
import { BulletLine } from './shared/BulletLine';
import { FooterHint } from './shared/FooterHint';
import { BookingsAtOnce, endsWithSeason } from './shared/PassCancellationPolicy';
import { PassCheckoutFrame } from './shared/PassCheckoutFrame';
import { PassCheckoutPaymentSection } from './shared/PassCheckoutPaymentSection';
import { PassCheckoutSectionWrapper } from './shared/PassCheckoutSectionWrapper';
import { PayButton } from './shared/PayButton';
import { useScrollToPayment } from './shared/useScrollToPayment';

/**
 * Merges this route into the shared table, which is what lets ScreenProps type the params by the
 * route's name.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPoolPassCheckout: {
      listing: BookedListing;
      pass: ListingPass;
      /** The low-fee code of the link that opened the listing. */
      lfl?: string;
    };
  }
}

/**
 * The button and the agreement line that quotes it share this text, so they cannot drift apart.
 */
const CAPTION = 'Confirm and pay';

/** A month of one of the host's passes, on the way into a booking with it. */
export function ListingPoolPassCheckoutScreen({ route }: ScreenProps<'ListingPoolPassCheckout'>) {
  const { listing, pass, lfl } = route.params;
  // Undefined until a method is chosen. Meanwhile the footer asks for one, and the button stays
  // disabled.
  const [paymentMethod, setPaymentMethod] = useState<CheckoutPaymentMethod>();
  // The button also waits for the month, so nobody pays before the dates are known. If it fails to
  // load, the footer shows the problem with a link to retry.
  const { month, problem, retry, findMonthNews } = usePassMonth(Number(listing.id), pass.id);
  const end = writeTranslatedDay(month?.end, 'Jul 4');
  // Set where the season ends before the month would. It changes the validity line, the span
  // beside the price and the promise about renewal.
  const lastDay = month?.lastDay;
  // Falsy both for a shortened month and for one that is still loading, so the heading says "Your
  // pass" until a whole month is certain.
  const isWholeMonth = month && !lastDay;
  // Gets the last day that the guest can see along with findMonthNews, so that a month shortened
  // in the meantime is reported and has to be confirmed before it is paid.
  const { purchase, total, error } = useListingPassPurchase({
    listing,
    pass,
    lfl,
    paymentMethod,
    lastDay,
    findMonthNews,
  });
  // Undefined until its query has answered, or when the pass is not among those on offer. The
  // description, visit length, extras and renewal price are then left out, and the rest of the
  // screen works without them.
  const fullPass = useFullPass(listing, pass);
  // Amounts are written for the listing's country, not for the phone's.
  const { formatCurrency } = Localization(listing.country_code);
  // A limited-time offer is for the first month alone.
  const renewalPrice = fullPass?.fullPrice && formatCurrency(fullPass.fullPrice.amount / 100);
  // Longer visits are paid for in part, which nobody should learn only at their first booking.
  const visit = textForVisit(fullPass?.maxDurationMinutes);
  // May be missing or empty, and the line "Includes …" appears only for a list with entries.
  const extras = fullPass?.passAmenityNames;
  // The layout callback sits on the payment section, and the "Choose" link in the footer scrolls
  // there.
  const { scrollViewRef, scrollToPayment, onPaymentLayout } = useScrollToPayment();
  // Built from the route's pass, so the perks are there at the first render. Each text also serves
  // as its React key, so two equal perks would clash.
  const perks = checkoutListingPassPerksCheckout(pass);

  return (
    <PassCheckoutFrame
      scrollViewRef={scrollViewRef}
      testID="ListingPoolPassCheckoutScreen"
      footer={
        <View style={styles.footer}>
          <PayButton text={CAPTION} disabled={!paymentMethod?.id || !month} onPay={purchase} />
          {!paymentMethod && (
            <FooterHint text="How will you pay?" linkText="Choose" onPress={scrollToPayment} />
          )}
          {problem && <FooterHint isAlert text={problem} linkText="Try again" onPress={retry} />}
          {!!error && (
            <Text role="alert" preset="subheadline" color="red" style={styles.centred}>
              {error}
            </Text>
          )}
          <AgreementLine
            buttonText={CAPTION}
            price={formatCurrency(total, { showZeroCents: true })}
            countryCode={listing.country_code}
          />
        </View>
      }
    >
      <PassCheckoutSectionWrapper showDivider style={styles.first}>
        <View style={styles.pass}>
          <View style={styles.name}>
            <Text role="heading" preset="title-3" weight="bold">
              {listingPassTitle(pass)}
            </Text>
            <Text color="secondary">{lastDay ? `Valid until ${lastDay}` : 'Monthly pass'}</Text>
          </View>
          <Image
            aria-hidden
            source={getPoolPassSmallCardSrc(pass.type)}
            contentFit="contain"
            contentPosition="right"
            style={styles.card}
          />
        </View>
        <AppliesCard listing={listing} />
        {!!fullPass?.description && (
          <Text color="secondary" style={styles.note}>
            {fullPass.description}
          </Text>
        )}
        <View style={styles.perks}>
          {perks.map((perk) => (
            <BulletLine key={perk}>{perk}</BulletLine>
          ))}
          {!!visit && <BulletLine>{`${visit}, per day`}</BulletLine>}
          {!!extras?.length && <BulletLine>{`Includes ${amenityTextForOwnedPass(extras)}`}</BulletLine>}
          {fullPass && <BookingsAtOnce pass={fullPass} />}
        </View>
      </PassCheckoutSectionWrapper>
      <PassCheckoutSectionWrapper title={isWholeMonth ? 'Your first month' : 'Your pass'} showDivider>
        <LoadingText color="secondary" loading={month === undefined} loaderWidth={month ? undefined : 180}>
          {end && `From today until ${end}`}
        </LoadingText>
        <PassPriceRows
          hours={pass.hoursPerMonth}
          span={isWholeMonth ? 'for a month' : lastDay && `until ${lastDay}`}
          listPrice={getListingPassDiscountDetails(pass).compareToPriceAmount}
          total={total}
          countryCode={listing.country_code}
        />
      </PassCheckoutSectionWrapper>
      <PassCheckoutSectionWrapper title="Pay with" onLayout={onPaymentLayout}>
        <PassCheckoutPaymentSection
          hideCredits
          listing={listing}
          pass={pass}
          paymentMethod={paymentMethod}
          setPaymentMethod={setPaymentMethod}
        />
        <View style={styles.perks}>
          {/* Where the season ends within the next month, this one is the last, which only the server knows. */}
          {month && (
            <BulletLine>
              {lastDay
                ? endsWithSeason(lastDay)
                : `Your pass renews every month${renewalPrice ? ` for ${renewalPrice}` : ''}, as long as its host offers it and the season allows. Cancel anytime.`}
            </BulletLine>
          )}
          <BulletLine>Get a full refund if you cancel your pass before your first booking.</BulletLine>
        </View>
      </PassCheckoutSectionWrapper>
    </PassCheckoutFrame>
  );
}

/**
 * The whole record of a pass. The one that the listing's page hands over lacks the price of the later months, the
 * host's words, and what a pass covers at once.
 */
function useFullPass({ id }: BookedListing, pass: ListingPass) {
  // Uses the same document and variables as other readers of the listing's passes, so they share
  // one cache entry, and a change to that entry reaches this screen too.
  const { data } = useQuery(passesForListing, {
    variables: passesForListingVariables(Number(id)),
    context: ownErrors.context,
  });
  // Before the answer, data is undefined and the helper still returns a list, so find simply
  // yields undefined.
  return availableListingPassesFromQuery(data).find((each) => each.id === pass.id);
}

type PassPriceRowsProps = {
  /**
   * Null and 0 both turn the label into "Pass", since "0 hours" would read as a pass without any
   * use.
   */
  hours?: number | null;
  /** As soon as it is known. */
  span?: string;
  /** Before what is taken off. In currency units, like the total. */
  listPrice: number;
  /**
   * What is charged today, with any discount already taken off. The saving is worked out from it
   * and not passed in.
   */
  total: number;
  countryCode?: string | null;
};

/** What a month costs, down to what is charged. */
function PassPriceRows({ hours, span, listPrice, total, countryCode }: PassPriceRowsProps) {
  // Cents are written even when they are zero, so the amounts in the column have the same form,
  // such as $120.00.
  const format = (amount: number) =>
    Localization(countryCode).formatCurrency(amount, { showZeroCents: true });
  // With a list price of 150 and a total of 120, the rows read 150, -30 and 120. At 0 or below
  // there is no saving to show: that row disappears, and the first one shows the total, so the
  // column still adds up.
  const saved = listPrice - total;

  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <Text style={styles.label}>{`${hours ? `${hours} hours` : 'Pass'} ${span ?? ''}`}</Text>
        <Text>{format(saved > 0 ? listPrice : total)}</Text>
      </View>
      {saved > 0 && (
        <View style={styles.row}>
          <Text color="blue" style={styles.label}>
            You save
          </Text>
          <Text color="blue">-{format(saved)}</Text>
        </View>
      )}
      <View style={[styles.row, styles.total]}>
        <Text weight="bold" style={styles.label}>
          Total today
        </Text>
        <Text weight="bold">{format(total)}</Text>
      </View>
    </View>
  );
}

/**
 * A label takes all the free width of its row, which pushes the amounts to the right edge. The
 * first section drops its top margin.
 */
const styles = StyleSheet.create({
  first: { marginTop: 0 },
  pass: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  name: { flex: 1, gap: presets[1] },
  card: { width: moderateScale(64), height: moderateScale(72) },
  note: { marginTop: presets[4] },
  perks: { gap: presets[2], marginTop: presets[4], opacity: 0.9 },
  footer: {
    gap: presets[2],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    // None of it may show below, beside the phone's own bar.
    boxShadow: `0 -1px 0 ${colors['blackAlpha-4']}, 0 -20px 20px -20px ${colors['accent-900']}24`,
  },
  centred: { textAlign: 'center' },
  rows: { gap: presets[3], marginTop: presets[3] },
  row: { flexDirection: 'row', gap: presets[3] },
  label: { flex: 1 },
  total: { paddingTop: presets[3], borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
});
