/*
 * Shows what will pay for a dearer change, or which card will hold its deposit, and opens a sheet
 * to pick another. The choice itself lives in the edit context: the sheet and the effect both
 * write it there, and it comes back with the next render. The heading, the link and the described
 * method are all worked out from that value.
 */
import { colors, presets, Text } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, type SheetHandle } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { STAYS } from '@/domain/bookings/statusGroups';
import { describeExpiry } from '@/domain/payments/cards/describeExpiry';
import { EditPaymentMethodSheet } from '@/domain/payments/cards/EditPaymentMethodSheet';
import { getCardLagunexIcon } from '@/domain/payments/cards/getCardLagunexIcon';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { APPLE_PAY_ID, GOOGLE_PAY_ID, isWallet } from '@/domain/payments/pseudoSources';
import { LinkedHeading } from './LinkedHeading';

/**
 * Wallets are shown by name alone. An id that isn't listed gives undefined, and `describe` then
 * treats the method as a card.
 */
const WALLETS: Partial<Record<string, string>> = {
  [APPLE_PAY_ID]: 'Apple Pay',
  [GOOGLE_PAY_ID]: 'Google Pay',
};

type Lines = { icon?: IconName; title: string; detail?: string; isRemark?: boolean };

type Props = { newCharges: number; cardsAlone: boolean };

/** What pays for a change that costs more, or with `cardsAlone`, the card that its deposit is held on. */
export function EditPaymentSources({ newCharges, cardsAlone }: Props) {
  const { booking, originalPricing, selectedPaymentMethod, setSelectedPaymentMethod, editInProgress } =
    useEditBookingContext();
  // Until a request is accepted, what was chosen for it goes on holding its part.
  const isShared =
    !cardsAlone && !!booking && !STAYS.includes(booking.status) && !!originalPricing?.guest_price;
  // A pending request that goes from $120.40 to $150.40 reads "For the other $30.00". Where the
  // old price was 0 there is no first part to speak of, and the plain heading is used.
  const heading = isShared
    ? `For the other ${Localization(booking.pool.country_code).formatCurrency(newCharges, { showZeroCents: true })}`
    : 'Payment method';
  // A deposit needs a card, so a wallet chosen earlier counts as no choice here, though the
  // context still holds it.
  const selected = cardsAlone && isWallet(selectedPaymentMethod) ? undefined : selectedPaymentMethod;
  // With `cardsAlone` this must not be a wallet: `selected` would stay undefined and the effect
  // below would write it again after each render.
  const { defaultPaymentMethod } = usePaymentMethods(!cardsAlone);
  const sheet = useRef<SheetHandle>(null);
  const isPaidWithKlarna = !!booking?.paymentBreakdown?.some(
    ({ paymentMethod }) => paymentMethod === 'klarna',
  );

  // Has no dependency list and so runs after every render. The check on `selected` is what keeps
  // it from overwriting the user's own choice. With `cardsAlone` it replaces a wallet by the
  // default card, if there is one.
  useEffect(() => {
    if (!selected && defaultPaymentMethod) setSelectedPaymentMethod(defaultPaymentMethod);
  });

  // The deposit's wording comes first, because Klarna's remark is about a higher price and would
  // mislead where only a deposit is due.
  const { icon, title, detail, isRemark } =
    !selected && cardsAlone
      ? { title: 'Choose a card for the deposit.' }
      : describe(selected, isPaidWithKlarna);
  const action = selected ? 'Change' : 'Add';
  return (
    <View style={styles.block}>
      <LinkedHeading
        link={action}
        aria-label={isShared ? `${heading}: ${action} payment method` : `${action} payment method`}
        disabled={editInProgress}
        onPress={() => sheet.current?.present()}
      >
        <Text weight="bold" style={styles.heading}>
          {heading}
        </Text>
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

/**
 * A chosen method wins over how the booking was paid, so Klarna's remark is gone as soon as
 * another method is picked.
 */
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
  heading: { flexShrink: 1 },
  method: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  remark: { fontStyle: 'italic' },
});
