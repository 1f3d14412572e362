/*
 * Lets a guest add a lifeguard to a booking or go without one after accepting two terms. The
 * amount comes with the route params and its currency from a query for the pool's country; a price
 * is shown once both are there. The choice and the accepted terms are local state, and the footer
 * follows them: it books, declines or offers to load the price again. `useLifeguardCard` supplies
 * the card for the footer and for `useLifeguardBooking`, which carries out either decision.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  Checkbox,
  Collapse,
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  LoadFailure,
  ScreenLayout,
} from '@/components';
import type { LifeguardCountryQuery, LifeguardCountryQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { PaymentSource } from '@/core/stores/userStore';
import { getCardLagunexIcon } from '@/domain/payments/cards/getCardLagunexIcon';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { readFirstName } from '@/screens/App/reservations/services/readFirstName';
import { LifeguardBenefit } from './LifeguardBenefit';
import { LifeguardWelcome } from './LifeguardWelcome';
import { useLifeguardBooking } from './useLifeguardBooking';
import { useLifeguardCard } from './useLifeguardCard';

/**
 * Merges this route's params into the app-wide route types, which is what lets
 * `ScreenProps<'LifeguardBookingScreen'>` know them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LifeguardBookingScreen: {
      bookingId: number;
      /**
       * Fetched by whoever opens the screen, so its price is as old as that answer.
       */
      lifeguardAvailabilityData: ServiceAvailability;
      /** Handed on to the booking's page. */
      openRequestRefundModal?: boolean;
      /** It was opened from the booking's page, which lies beneath. */
      isAddedLater?: boolean;
    };
  }
}

/**
 * The icon serves as the React key, so no two benefits may share one.
 */
const BENEFITS: { icon: IconName; description: string }[] = [
  { icon: 'Eye', description: 'Eyes on the water for your whole booking' },
  { icon: 'ClockOutlined', description: 'On site 15 minutes before you start' },
  { icon: 'GreatSunlight', description: 'You get to relax and enjoy the day too' },
  { icon: 'Verification', description: 'Refunded if the booking is cancelled' },
];

/**
 * Tied to `accepted` by position. A third term needs a third `false` there: toggling maps over the
 * existing entries, so a term without one could not be ticked, and `every` would pass without it.
 */
const TERMS = [
  'I will watch over my group at all times while anyone is in or near the water.',
  'Nobody in my group will swim alone.',
] as const;

/** Offers a lifeguard for a booking that was just made. */
export function LifeguardBookingScreen({ navigation, route }: ScreenProps<'LifeguardBookingScreen'>) {
  const { bookingId, lifeguardAvailabilityData } = route.params;
  // Copes with absent data although the type demands it: there is then no price, and the screen
  // starts on "No lifeguard".
  const { service } = lifeguardAvailabilityData ?? {};
  // Compared with null so that a price of 0 still counts as one.
  const hasPrice = service?.price != null;
  // Asks for nothing where there is no amount to format. `notifyOnNetworkStatusChange` turns
  // `loading` on again during a reload, so that the failure notice gives way to the busy button.
  const { data, loading, reload } = useQuery(lifeguardCountry, {
    variables: { bookingId },
    skip: !bookingId || !hasPrice,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const country = data?.reservationDetails?.poolPrivate.country_code;
  // Stays undefined until the country is known, so that an amount is never shown without its
  // currency: 105 with `CA` becomes `CAD $105`.
  const price = hasPrice && country ? Localization(country).formatCurrency(service.price) : undefined;
  // True once loading has ended without a price, be it through an error or an answer without a
  // country. An offer that has no amount at all is not counted as a failed load.
  const isPriceMissing = !!bookingId && hasPrice && !price && !loading;
  // What costs money is chosen for nobody unless the button names its price.
  const [choice, setChoice] = useState<'lifeguard' | 'nolifeguard'>(hasPrice ? 'lifeguard' : 'nolifeguard');
  // One entry for each of `TERMS`, in the same order. It outlives a switch to the other option and
  // back.
  const [accepted, setAccepted] = useState([false, false]);
  // The lock lives outside this screen, and the button is busy for as long as it is held.
  const isPaying = usePaymentLock((state) => state.isPaying);
  // The same object feeds the card row and the booking, which keeps the card on display and the
  // one to be charged together.
  const payment = useLifeguardCard(bookingId);
  const { book, decline } = useLifeguardBooking({ navigation, route, payment });
  const wantsLifeguard = choice === 'lifeguard';

  // The footer has three states. With a lifeguard wanted and the price missing, the retry replaces
  // the button, so there is nothing to book with. With a lifeguard wanted otherwise, the button
  // calls `book` and is busy while the country loads. Without one it calls `decline` with whether
  // both terms are accepted: `[true, false]` gives false. That button is not disabled beforehand,
  // which leaves it to `decline` to answer a missing consent.
  return (
    <ScreenLayout
      addHorizontalSpacing
      footer={
        <View style={styles.footer}>
          {wantsLifeguard && <CardRow card={payment.card} onPress={payment.change} />}
          {wantsLifeguard && isPriceMissing ? (
            <LoadFailure message="The lifeguard's price did not load." onRetry={reload} />
          ) : (
            <Button
              preset="fullWidthPrimary"
              text={wantsLifeguard ? `Add lifeguard${price ? ` for ${price}` : ''}` : 'Continue'}
              loading={isPaying || (wantsLifeguard && loading)}
              onPress={() => (wantsLifeguard ? book() : decline(accepted.every(Boolean)))}
            />
          )}
        </View>
      }
    >
      <View style={styles.column}>
        <LifeguardWelcome name={readFirstName({ service })} />
        <View role="radiogroup" aria-label="Lifeguard" style={styles.options}>
          <GuardOption
            icon={wantsLifeguard ? 'Lifebuoy' : 'LifebuoyGrey'}
            title="Add a lifeguard"
            price={!!price && <Text weight="extrabold">+{price}</Text>}
            isChosen={wantsLifeguard}
            onChoose={() => setChoice('lifeguard')}
          >
            {BENEFITS.map((benefit) => (
              <LifeguardBenefit key={benefit.icon} {...benefit} />
            ))}
          </GuardOption>
          <GuardOption
            icon={wantsLifeguard ? 'NoLifeGuard' : 'NoLifeGuardSelected'}
            title="No lifeguard"
            price={
              <Text preset="subheadline-small" weight="medium" color="secondary">
                No charge
              </Text>
            }
            isChosen={!wantsLifeguard}
            onChoose={() => setChoice('nolifeguard')}
          >
            {TERMS.map((term, index) => (
              <TermCheckbox
                key={term}
                term={term}
                isAccepted={!!accepted[index]}
                onToggle={() => setAccepted(accepted.map((was, at) => (at === index ? !was : was)))}
              />
            ))}
          </GuardOption>
        </View>
      </View>
    </ScreenLayout>
  );
}

/** In whose money a lifeguard is paid. Known at once where the booking's page lies beneath. */
const lifeguardCountry: TypedDocumentNode<LifeguardCountryQuery, LifeguardCountryQueryVariables> = gql`
  query lifeguardCountry($bookingId: Int!) {
    reservationDetails(id: $bookingId) {
      id
      poolPrivate { id country_code }
    }
  }
`;

type CardRowProps = {
  /** The one that will be charged. */
  card?: PaymentSource;
  /**
   * Serves both cases: changing the card on display and getting to a first one.
   */
  onPress(): void;
};

/**
 * The label is undefined without a card, so the visible words name the button then.
 */
const CardRow = ({ card, onPress }: CardRowProps) => (
  <Touchable
    aria-label={card && `Pay with ${card.brand} ending in ${card.last4}, change`}
    onPress={onPress}
    style={styles.row}
  >
    <LagunexSvg icon={getCardLagunexIcon(card)} width={40} height={26} />
    <Text preset="subheadline" weight="semibold" style={styles.words}>
      {card ? `**** **** **** ${card.last4}` : 'Add a payment method'}
    </Text>
    <LagunexSvg icon="ChevronRight" width={16} height={16} color={colors['neutralLight-500']} />
  </Touchable>
);

type GuardOptionProps = {
  icon: IconName;
  title: string;
  /** At the right: what it costs. */
  price: ReactNode;
  /**
   * Both options derive this from the one `choice`, so exactly one of them is open.
   */
  isChosen: boolean;
  /**
   * Sets the choice outright, so pressing the chosen option again changes nothing.
   */
  onChoose(): void;
  /** Unfolds while this is chosen. */
  children: ReactNode;
};

/** One of the two ways to have the water watched. */
const GuardOption = ({ icon, title, price, isChosen, onChoose, children }: GuardOptionProps) => (
  <View style={[styles.card, isChosen && styles.chosen]}>
    <Touchable role="radio" aria-checked={isChosen} onPress={onChoose} style={styles.head}>
      <LagunexSvg icon={icon} width={45} height={45} color={colors['red-500']} />
      <Text weight="bold" style={styles.title}>
        {title}
      </Text>
      {price}
    </Touchable>
    <Collapse isVisible={isChosen}>
      <View style={styles.more}>{children}</View>
    </Collapse>
  </View>
);

type TermCheckboxProps = { term: string; isAccepted: boolean; onToggle(): void };

/**
 * The whole row is the target and carries the checkbox role; the inner `Checkbox` is given the
 * state but no handler of its own.
 */
const TermCheckbox = ({ term, isAccepted, onToggle }: TermCheckboxProps) => (
  <Touchable role="checkbox" aria-checked={isAccepted} onPress={onToggle} style={styles.term}>
    <Checkbox isSquare selected={isAccepted} />
    <Text preset="subheadline" style={styles.words}>
      {term}
    </Text>
  </Touchable>
);

/**
 * `words` is shared by the card row and the terms, so a change to it shows in both.
 */
const styles = StyleSheet.create({
  column: { gap: presets[3], paddingBottom: presets[3] },
  options: { gap: presets[3] },
  footer: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: 56,
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  words: { flex: 1 },
  card: {
    borderWidth: 2,
    borderRadius: radius.lg,
    borderColor: colors['border-tertiary'],
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors['border-accent'] },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2] + presets[1],
  },
  title: { flex: 1 },
  more: { paddingHorizontal: presets[3], paddingBottom: presets[3] },
  term: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: MIN_TARGET + 8 },
});
