import { colors, presets, Text } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, type SheetHandle } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { describeExpiry } from '@/domain/payments/cards/describeExpiry';
import { EditPaymentMethodSheet } from '@/domain/payments/cards/EditPaymentMethodSheet';
import { getCardLagunexIcon } from '@/domain/payments/cards/getCardLagunexIcon';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { APPLE_PAY_ID, GOOGLE_PAY_ID, isWallet } from '@/domain/payments/pseudoSources';
import { LinkedHeading } from './LinkedHeading';

const WALLETS: Partial<Record<string, string>> = {
  [APPLE_PAY_ID]: 'Apple Pay',
  [GOOGLE_PAY_ID]: 'Google Pay',
};

type Lines = { icon?: IconName; title: string; detail?: string; isRemark?: boolean };

/** What pays for a change that costs more, or with `cardsAlone`, the card that its deposit is held on. */
export function EditPaymentSources({ cardsAlone = false }: { cardsAlone?: boolean }) {
  const { booking, selectedPaymentMethod, setSelectedPaymentMethod, editInProgress } =
    useEditBookingContext();
  const selected = cardsAlone && isWallet(selectedPaymentMethod) ? undefined : selectedPaymentMethod;
  const { defaultPaymentMethod } = usePaymentMethods(!cardsAlone);
  const sheet = useRef<SheetHandle>(null);
  const isPaidWithKlarna = !!booking?.paymentBreakdown?.some(
    ({ paymentMethod }) => paymentMethod === 'klarna',
  );

  useEffect(() => {
    if (!selected && defaultPaymentMethod) setSelectedPaymentMethod(defaultPaymentMethod);
  });

  const { icon, title, detail, isRemark } =
    !selected && cardsAlone
      ? { title: 'Choose a card for the deposit.' }
      : describe(selected, isPaidWithKlarna);
  const action = selected ? 'Change' : 'Add';
  return (
    <View style={styles.block}>
      <LinkedHeading
        link={action}
        aria-label={`${action} payment method`}
        disabled={editInProgress}
        onPress={() => sheet.current?.present()}
      >
        <Text weight="bold">Payment method</Text>
      </LinkedHeading>
      <View accessible style={styles.method}>
        {icon && <LagunexSvg icon={icon} width={40} height={26} />}
        <View style={styles.words}>
          <Text preset="subheadline" color={selected ? 'primary' : 'secondary'}>
            {title}
          </Text>
          {!!detail && (
            <Text preset="caption" color="secondary" style={isRemark && styles.remark}>
              {detail}
            </Text>
          )}
        </View>
      </View>
      <EditPaymentMethodSheet
        forwardRef={sheet}
        defaultPaymentMethod={selected}
        hideAddNewMethod={false}
        cardsAlone={cardsAlone}
        onChange={setSelectedPaymentMethod}
      />
    </View>
  );
}

function describe(method: CheckoutPaymentMethod | undefined, isPaidWithKlarna: boolean): Lines {
  if (method) {
    const icon = getCardLagunexIcon(method);
    const wallet = WALLETS[method.id];
    return wallet
      ? { icon, title: wallet }
      : { icon, title: `${method.brand} **** ${method.last4}`, detail: describeExpiry(method) };
  }
  return isPaidWithKlarna
    ? {
        icon: 'Klarna',
        title: 'Klarna',
        detail:
          'Klarna does not support increasing the transaction amount. To make this change, use another payment method',
        isRemark: true,
      }
    : { title: 'Choose how to pay the difference.' };
}

const styles = StyleSheet.create({
  block: { borderTopWidth: 1, borderTopColor: colors['border-secondary'], paddingTop: presets[2] },
  method: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  remark: { fontStyle: 'italic' },
});
