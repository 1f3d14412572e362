/*
 * Shows the money side of a membership in one card: the next charge and the card that pays it, the
 * end of a summer pass, and the way into the billing history. The membership's state decides which
 * of these appear, and NextPayment is mounted only while a charge is to come. Choosing another
 * card leads out to the SavedCards screen and back through a callback into save. Nothing here
 * keeps a copy of the card, so the new one appears once the membership passed in names it.
 */
import { Card, colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, NavigationRow, type SheetHandle, useAppNavigation } from '@/components';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { PremiumStatus, PremiumType } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getCardLagunexIcon } from '@/domain/payments/cards/getCardLagunexIcon';
import { PaymentMark } from '@/screens/App/memberships/purchase/PaymentMark';
import { LagunexPremiumHistory } from './LagunexPremiumHistory';
import { canCancel, formatDay, formatPauseEnd, isPaused, isRunning } from './membershipState';
import { useMembershipCard } from './useMembershipCard';

/**
 * A form given by example: it tells formatDay and formatPauseEnd how to write a day, and is never
 * shown itself.
 */
const DAY = 'Jul 4, 2024';

/** What the membership will charge and to which card, and what it has charged. */
export function MembershipBilling({ membership }: { membership: Premium }) {
  // The row below opens the sheet through this handle; a press before the handle is set does
  // nothing.
  const historySheet = useRef<SheetHandle>(null);
  // A failed payment is made up for by renewing, which names the price before a card is charged.
  const isCharging = canCancel(membership) && membership.status !== PremiumStatus.PAYMENT_FAILED;

  return (
    <Card style={styles.card}>
      {isCharging && <NextPayment membership={membership} />}
      {/* A summer pass is paid once, so no next payment and no renewal would name its end. */}
      {membership.type === PremiumType.SUMMER && isRunning(membership) && (
        <Figure name="Benefits last until" value={formatDay(membership.endDatetimeUtc, DAY)} />
      )}
      <NavigationRow title="Billing history" onPress={() => historySheet.current?.present()} />
      <LagunexPremiumHistory sheetRef={historySheet} premiumId={membership.id} />
    </Card>
  );
}

function NextPayment({ membership }: { membership: Premium }) {
  const navigation = useAppNavigation();
  // The card is undefined when no saved one matches the membership's payment source. The row then
  // reads 'Choose a card' and still works.
  const { card, save, isSaving } = useMembershipCard(membership);
  const { price, pausedAt, endDatetimeUtc } = membership;
  // A paused membership charges again when the pause ends, not at the end of the paid time. One
  // paused on Oct 10, 2025 reads May 1, 2026: the year after the pause, on the first of May. A
  // missing date gives an empty text, and the amount then stands without a day.
  const day = isPaused(membership) ? formatPauseEnd(pausedAt, DAY) : formatDay(endDatetimeUtc, DAY);
  // The price comes in hundredths, so 1999 is formatted as 19.99, in the currency the membership
  // is billed in and not one assumed from the device.
  const amount = Localization().formatCurrency(price.amount / 100, { currency: price.currencyCode });

  const changeCard = () =>
    navigation.navigate('SavedCards', {
      selectAMethod: true,
      selectedMethod: card,
      showAppleGooglePay: false,
      from: UserSavedAddPaymentMethodWalletEnteredFrom.Checkout,
      // The guest may come back without a method, which save ignores. The promise can be dropped
      // because save shows the outcome itself in a toast.
      onNavigateBack: (method) => void save(method),
    });

  return (
    <>
      <Figure name="Next payment" value={day ? `${amount} on ${day}` : amount} />
      <Touchable
        disabled={isSaving}
        aria-busy={isSaving}
        onPress={changeCard}
        style={[styles.row, styles.line, isSaving && styles.dimmed]}
      >
        <View style={styles.grows}>
          <Text weight="semibold">Payment method</Text>
          <View style={styles.cardName}>
            {card && <PaymentMark icon={getCardLagunexIcon(card)} />}
            <Text preset="subheadline" color="secondary">
              {card ? `${card.brand} ending in ${card.last4}` : 'Choose a card'}
            </Text>
          </View>
        </View>
        <LagunexSvg icon="ChevronRight" />
      </Touchable>
    </>
  );
}

/**
 * The name grows and pushes the value to the far side; when both don't fit on one line, the value
 * wraps below. `accessible` makes a screen reader take the two as one element.
 */
const Figure = ({ name, value }: { name: string; value: string }) => (
  <View accessible style={[styles.row, styles.line, styles.wraps]}>
    <Text weight="semibold" style={styles.label}>
      {name}
    </Text>
    <Text color="secondary">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingVertical: presets[1] },
  row: {
    minHeight: MIN_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingVertical: 12,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors['border-tertiary'] },
  wraps: { flexWrap: 'wrap', rowGap: 2 },
  label: { flexGrow: 1 },
  grows: { flex: 1 },
  cardName: { flexDirection: 'row', alignItems: 'center', gap: presets[2], marginTop: 2 },
  dimmed: { opacity: 0.5 },
});
