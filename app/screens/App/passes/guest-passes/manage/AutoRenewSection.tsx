import { colors, MIN_TARGET, presets, radius, Text, ThumbToggle, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import type { GuestPassWithRenewPassFragment } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';
import type { PaymentSource } from '@/core/stores/userStore';
import { SelectPaymentMethodsSheet } from '@/domain/payments/cards/SelectPaymentMethodsSheet';
import { getCardLagunexIcon } from '@/domain/payments/getCardLagunexIcon';
import { isWallet } from '@/domain/payments/pseudoSources';
import { usePaymentMethods } from '@/domain/payments/usePaymentMethods';
import { formatPassMoney } from '@/screens/App/passes/guest-passes/formatPassMoney';
import type { useAutoRenew } from './useAutoRenew';

type Props = ReturnType<typeof useAutoRenew> & {
  guestPass: GuestPassWithRenewPassFragment;
  /** Where the host has changed the terms: they are to be read before the pass renews. */
  onReview?(): void;
};

/** Whether the pass goes on after its month, what that costs, and which card pays. */
export function AutoRenewSection({ guestPass, isAutoRenew, updateAutoRenew, onReview }: Props) {
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethods();
  const [isPicking, setIsPicking] = useState(false);
  const { end, renewPass, paymentSourceId } = guestPass;
  const card = paymentMethods.find(({ id }) => String(id) === paymentSourceId);
  const payer = describePayer(paymentSourceId, card);
  const date = Localization().formatDate(new Date(end), { dateStyle: 'long' });

  function toggle(isOn: boolean) {
    if (!isOn) void updateAutoRenew(false);
    else if (onReview) onReview();
    else if (payer) void updateAutoRenew(true);
    // The card that has paid so far is gone.
    else if (defaultPaymentMethod) void updateAutoRenew(true, defaultPaymentMethod);
    else setIsPicking(true);
  }

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text weight="bold">Pass Renewal</Text>
          <Text preset="subheadline" color="secondary">
            {isAutoRenew
              ? `Renews on ${date}${renewPass ? ` for\u00A0${priceOf(renewPass)}` : ''}`
              : `Ends on ${date}, and you won’t be charged again`}
          </Text>
        </View>
        <ThumbToggle accessibilityLabel="Pass Renewal" value={isAutoRenew} onValueChange={toggle} />
      </View>
      {isAutoRenew && (
        <Touchable
          aria-label={payer ? `Pays with ${payer}. Change` : NO_PAYER}
          onPress={() => setIsPicking(true)}
          style={[styles.row, styles.payer]}
        >
          <LagunexSvg
            icon={getCardLagunexIcon(card ?? { id: paymentSourceId ?? '' })}
            width={34}
            height={22}
          />
          <Text preset="subheadline" color={payer ? 'secondary' : 'text-danger'} style={styles.words}>
            {payer ?? NO_PAYER}
          </Text>
          <Text preset="subheadline" weight="bold" color="blue">
            Change
          </Text>
        </Touchable>
      )}
      {onReview && (
        <Touchable onPress={onReview} style={[styles.row, styles.payer]}>
          <LagunexSvg icon="AlertOutlined" width={22} height={22} color={colors['text-warning']} />
          <Text preset="subheadline" color="secondary" style={styles.words}>
            Your host changed the terms of the Pass
          </Text>
          <Text preset="subheadline" weight="bold" color="blue">
            Review
          </Text>
        </Touchable>
      )}
      <SelectPaymentMethodsSheet
        open={isPicking}
        closePaymentMethods={() => setIsPicking(false)}
        paymentMethods={paymentMethods}
        selectedPaymentMethod={card ?? defaultPaymentMethod}
        setPaymentMethod={(method) => void updateAutoRenew(true, method)}
        showAppleGooglePay={false}
        from={UserSavedAddPaymentMethodWalletEnteredFrom.PassManagement}
      />
    </View>
  );
}

const NO_PAYER = 'Choose a card for the renewal';

function describePayer(sourceId: string | null, card?: PaymentSource) {
  if (card) return `${card.brand} ending\u00A0in\u00A0${card.last4}`;
  // The server writes it with an underscore.
  return isWallet({ id: sourceId?.replace('_', '-') ?? '' }) ? 'Google Pay' : undefined;
}

type RenewPass = NonNullable<GuestPassWithRenewPassFragment['renewPass']>;

const priceOf = ({ renewalPrice, fullPrice, price }: RenewPass) =>
  formatPassMoney(renewalPrice ?? fullPrice ?? price);

const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: 2 },
  payer: {
    minHeight: MIN_TARGET,
    paddingTop: presets[2],
    borderTopWidth: 1,
    borderTopColor: colors['accent-200'],
  },
});
