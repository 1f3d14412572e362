/*
 * Lists the saved cards and, where a method is to be chosen, Google Pay and a button to confirm.
 * The cards travel in a circle: a query runs as the list appears, its answer goes to the user
 * store, and the parent passes the store's cards back in as paymentMethods. The query's own state
 * decides only about the placeholder and the failure text. The choice lives with the parent too,
 * which hears of a tap and returns the mark in selectedMethod.
 */
import CreditCard from '@phosphor-icons/core/assets/duotone/credit-card-duotone.svg';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, LagunexSvg, SkeletonLoader } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { PageTitle } from '@/components/text/PageTitle';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type PaymentSource, userStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { GOOGLE_PAY_ID, GOOGLE_PAY_SOURCE, isWallet } from '@/domain/payments/pseudoSources';
import { GoogleIcon } from '@/domain/payments/wallets/GoogleIcon';
import { useGooglePaySupport } from '@/domain/payments/wallets/useGooglePaySupport';
import { describeExpiry } from './describeExpiry';
import { getCardLagunexIcon } from './getCardLagunexIcon';
import { getPaymentMethods, keepSavedCards } from './getUserPaymentMethods';

type Props = {
  /** Mostly the user store's, which this list refreshes as it appears. */
  paymentMethods: readonly PaymentSource[];
  /** One method is marked and confirmed. Otherwise each row leads to its card. */
  selectAMethod?: boolean;
  /**
   * Null and undefined both mean that nothing is marked, and then "Set payment method" stays
   * disabled.
   */
  selectedMethod?: CheckoutPaymentMethod | null;
  /** "Set payment method" was pressed. */
  setPaymentMethod?(): void;
  /** Opens the form for a new card. */
  addPaymentMethod?(): void;
  /**
   * Hears of a tap on a card or on Google Pay. When choosing, the check appears only once the
   * parent passes the method back as selectedMethod.
   */
  onPaymentMethodSelect(method: CheckoutPaymentMethod): void;
  /** The list fills its parent and scrolls, with "Set payment method" below it in sight. */
  scrollMethodsList?: boolean;
  /**
   * Left out it counts as true by its default, while null counts as false. Even true shows Google
   * Pay only when a method is being chosen and the device hook reports support.
   */
  showAppleGooglePay?: boolean | null;
  hideAddNewMethod?: boolean;
};

/**
 * One size for every picture in the list, so that the titles beside them line up.
 */
const PICTURE = { width: 40, height: 30 };

/** The guest's saved cards, and Google Pay where a method is chosen. */
export function PaymentMethods({
  paymentMethods,
  selectAMethod = false,
  selectedMethod,
  setPaymentMethod,
  addPaymentMethod,
  onPaymentMethodSelect,
  scrollMethodsList = false,
  showAppleGooglePay = true,
  hideAddNewMethod = false,
}: Props) {
  const { isLoading, hasFailed, retry } = useFreshCards();
  const isGooglePaySupported = useGooglePaySupport();
  const hasGooglePay = selectAMethod && !!showAppleGooglePay && isGooglePaySupported;
  // Cards at hand keep the placeholder and the failure text away, so a refresh that is slow or
  // fails leaves the known list standing.
  const hasCards = paymentMethods.length > 0;
  // A wallet may have been chosen for something else, which takes one.
  const canSet = !!selectedMethod && (hasGooglePay || !isWallet(selectedMethod));
  // Undefined where nothing is chosen, which turns a row into a button with a chevron. A plain
  // false would make it an unchecked radio.
  const isChosen = (id: string) => (selectAMethod ? selectedMethod?.id === id : undefined);

  // Built apart from the frame, because it goes either into a scroll body or straight into the
  // view.
  const sections = (
    <View style={styles.sections}>
      <PageTitle>Payment Method</PageTitle>
      {!hideAddNewMethod && (
        <Section title="Add a payment method" weight="bold">
          <PaymentMethodRow
            picture={<CreditCard {...PICTURE} color={colors['text-accent']} />}
            title="Credit/Debit Card"
            onPress={addPaymentMethod}
          />
        </Section>
      )}
      {(hasCards || hasGooglePay) && (
        <Section title="Saved" isChoice={selectAMethod}>
          {paymentMethods.map((card, position) => (
            <PaymentMethodRow
              key={card.id}
              picture={<LagunexSvg icon={getCardLagunexIcon(card)} {...PICTURE} />}
              title={`${card.brand}... ${card.last4}`}
              detail={describeExpiry(card)}
              isDefault={!selectAMethod && card.isDefault}
              isChosen={isChosen(card.id)}
              hasSeparator={position > 0}
              onPress={() => onPaymentMethodSelect(card)}
            />
          ))}
          {hasGooglePay && (
            <PaymentMethodRow
              picture={<GoogleIcon {...PICTURE} />}
              title="Google Pay"
              isChosen={isChosen(GOOGLE_PAY_ID)}
              hasSeparator={hasCards}
              onPress={() => onPaymentMethodSelect(GOOGLE_PAY_SOURCE)}
            />
          )}
        </Section>
      )}
      {!hasCards && isLoading && (
        <View role="progressbar" aria-label="Loading your cards">
          <SkeletonLoader height={64} style={styles.box} />
        </View>
      )}
      {!hasCards && hasFailed && !isLoading && (
        <View style={styles.failure}>
          <Text color="secondary">Your saved cards could not be loaded.</Text>
          <Button preset="linkInline" text="Try again" onPress={retry} style={styles.retry} />
        </View>
      )}
    </View>
  );

  // When filling, the outer view and the scroll body both take the free room. The footer is
  // outside the body, so the button does not scroll away with the cards.
  return (
    <View style={scrollMethodsList && styles.filling}>
      {scrollMethodsList ? <ScrollBody style={styles.filling}>{sections}</ScrollBody> : sections}
      {selectAMethod && (
        <View style={styles.footer}>
          <Button text="Set payment method" disabled={!canSet} onPress={setPaymentMethod} />
        </View>
      )}
    </View>
  );
}

/** Loads the saved cards into the user store as the list that shows them appears. */
function useFreshCards() {
  // The store's list at the first render, kept by reference. Later renders ignore the argument of
  // useRef, so only a retry moves it on.
  const listAtStart = useRef(userStore.getState().paymentMethods);

  // The policy asks the server at each mount instead of being content with the cache. The notify
  // option makes loading true again during a reload, which puts the placeholder back in place of
  // the failure text.
  const { loading, error, reload } = useQuery(getPaymentMethods, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    // If a card is added while the query is out, the store holds another array, the comparison
    // fails, and the older answer is dropped instead of wiping out the new card. This works only
    // as long as the list is replaced and not changed in place.
    onCompleted({ paymentSources }) {
      // An answer that was on its way while a card came or went knows nothing of it.
      if (userStore.getState().paymentMethods === listAtStart.current)
        keepSavedCards(paymentSources.paymentSources);
    },
  });

  function retry() {
    // Taken anew before the reload. If the list had changed since the first render, the old
    // reference would have the new answer dropped as well.
    listAtStart.current = userStore.getState().paymentMethods;
    reload();
  }

  return { isLoading: loading, hasFailed: !!error, retry };
}

type SectionProps = { title: string; weight?: 'bold' | 'semibold'; isChoice?: boolean; children: ReactNode };

/**
 * With isChoice the box becomes a radio group that carries the title as its label, so its radios
 * belong together for a screen reader. Otherwise it has neither role nor label.
 */
function Section({ title, weight = 'semibold', isChoice, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} preset="subheadline" weight={weight}>
        {title}
      </Text>
      <View
        role={isChoice ? 'radiogroup' : undefined}
        aria-label={isChoice ? title : undefined}
        style={styles.box}
      >
        {children}
      </View>
    </View>
  );
}

type PaymentMethodRowProps = {
  picture: ReactNode;
  title: string;
  detail?: string;
  /** The card that is charged unless another is chosen. */
  isDefault?: boolean;
  /** Whether the row is the chosen one of its group. Absent where it leads to a screen. */
  isChosen?: boolean;
  /**
   * Given to each card after the first, and to Google Pay only when a card stands above it, as the
   * box has its own top border.
   */
  hasSeparator?: boolean;
  onPress?(): void;
};

function PaymentMethodRow({
  picture,
  title,
  detail,
  isDefault,
  isChosen,
  hasSeparator,
  onPress,
}: PaymentMethodRowProps) {
  // Such a row also passes undefined as aria-checked, so the button claims no checked state.
  const leadsOn = isChosen === undefined;

  // The check of the default card has no words, so the label says it: "Visa... 4242, Default",
  // followed by the detail if there is one. Missing parts are filtered out and leave no stray
  // commas.
  return (
    <Touchable
      role={leadsOn ? 'button' : 'radio'}
      aria-checked={isChosen}
      aria-label={[title, isDefault && 'Default', detail].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.row, hasSeparator && styles.separated]}
    >
      {picture}
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <Text weight="semibold" style={styles.title}>
            {title}
          </Text>
          {isDefault && (
            <LagunexSvg icon="Check" color={colors['background-success']} width={16} height={16} />
          )}
        </View>
        {!!detail && (
          <Text preset="caption" color="secondary">
            {detail}
          </Text>
        )}
      </View>
      {leadsOn && <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />}
      {isChosen && (
        <LagunexSvg
          icon="Check"
          color={colors.white}
          fill={colors['background-accent']}
          width={24}
          height={24}
        />
      )}
    </Touchable>
  );
}

/**
 * The box hides its overflow, so that the rows and the lines between them end at its rounded
 * corners.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  sections: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  section: { gap: presets[2] },
  box: {
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  failure: { alignItems: 'flex-start', gap: presets[1] },
  retry: { height: 44 },
  footer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.medium,
    minHeight: 64,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
  },
  separated: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  words: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flexShrink: 1 },
});
