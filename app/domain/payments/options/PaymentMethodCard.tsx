/*
 * Shows the chosen payment method as a pressable option that leads on, since it passes no
 * isTicked. A wallet goes by its name, a card by its last four digits, and no method at all
 * becomes an invitation to add one.
 */
import { moderateScale } from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { getCardIcon } from '@/domain/payments/cards/getCardIcon';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { GoogleIcon } from '@/domain/payments/wallets/GoogleIcon';
import { OptionCard } from './OptionCard';

const PICTURE = { width: moderateScale(40), height: moderateScale(26) };
const WALLETS: Partial<Record<string, string>> = {
  [APPLE_PAY_ID]: 'Apple Pay',
  [GOOGLE_PAY_ID]: 'Google Pay',
};

type Props = { method?: CheckoutPaymentMethod; onPress(): void };

/** The card or wallet that pays, as one of the options of a checkout. */
export function PaymentMethodCard({ method, onPress }: Props) {
  // The blank id and brand only serve when there is no method; a real one overwrites them, as it
  // is spread last.
  const Picture = method?.id === GOOGLE_PAY_ID ? GoogleIcon : getCardIcon({ id: '', brand: '', ...method });
  const wallet = method && WALLETS[method.id];
  const isCard = method && !wallet;

  return (
    <OptionCard
      picture={<Picture {...PICTURE} />}
      title={isCard ? `**** **** **** ${method.last4}` : (wallet ?? 'Add a payment method')}
      accessibilityLabel={isCard ? `${method.brand} ending in ${method.last4}` : undefined}
      onPress={onPress}
    />
  );
}
