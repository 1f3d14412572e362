import CreditCard from '@phosphor-icons/core/assets/duotone/credit-card-duotone.svg';
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, LagunexSvg, SkeletonLoader } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { PageTitle } from '@/components/text/PageTitle';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { GoogleIcon } from '@/domain/payments/GoogleIcon';
import { getCardLagunexIcon } from '@/domain/payments/getCardLagunexIcon';
import { GOOGLE_PAY_ID, GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { useGooglePaySupport } from '@/domain/payments/useGooglePaySupport';
import { describeExpiry } from './describeExpiry';
import { PaymentMethodRow } from './PaymentMethodRow';
import { useFreshCards } from './useFreshCards';

type Props = {
  /** Mostly the user store's, which this list refreshes as it appears. */
  paymentMethods: readonly PaymentSource[];
  /** One method is marked and confirmed. Otherwise each row leads to its card. */
  selectAMethod?: boolean;
  selectedMethod?: CheckoutPaymentMethod | null;
  /** "Set payment method" was pressed. */
  setPaymentMethod?(): void;
  /** Opens the form for a new card. */
  addPaymentMethod?(): void;
  onPaymentMethodSelect(method: CheckoutPaymentMethod): void;
  /** The list fills its parent and scrolls, with "Set payment method" below it in sight. */
  scrollMethodsList?: boolean;
  showAppleGooglePay?: boolean | null;
  hideAddNewMethod?: boolean;
};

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
  const hasCards = paymentMethods.length > 0;
  const isChosen = (id: string) => (selectAMethod ? selectedMethod?.id === id : undefined);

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

  return (
    <View style={scrollMethodsList && styles.filling}>
      {scrollMethodsList ? <ScrollBody style={styles.filling}>{sections}</ScrollBody> : sections}
      {selectAMethod && (
        <View style={styles.footer}>
          <Button text="Set payment method" disabled={!selectedMethod} onPress={setPaymentMethod} />
        </View>
      )}
    </View>
  );
}

type SectionProps = { title: string; weight?: 'bold' | 'semibold'; isChoice?: boolean; children: ReactNode };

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
});
