import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { PayingCard } from '@/domain/payments/cards/PayingCard';

type Props = {
  /** In currency units. */
  amount: number;
  /** That of the phone's region by default. */
  currency?: string;
  card?: CheckoutPaymentMethod;
  onChooseCard(card: CheckoutPaymentMethod): void;
  disabled?: boolean;
};

/** Asks for the difference to the full price of a booking that loses its member price along with the pass. */
export const PassCancelCharge = ({ amount, currency, card, onChooseCard, disabled }: Props) => (
  <View style={styles.step}>
    <StepNotice
      icon={<LagunexSvg icon="Money" />}
      title={`You will be charged ${Localization().formatCurrency(amount, { currency })}`}
    >
      <NoticeText>
        No surprises -- this just covers the difference between the member price and the full booking price.
        Your Pass will be canceled
      </NoticeText>
    </StepNotice>
    <PayingCard
      card={card}
      onChange={onChooseCard}
      disabled={disabled}
      from={UserSavedAddPaymentMethodWalletEnteredFrom.EditBooking}
    />
  </View>
);

const styles = StyleSheet.create({ step: { gap: presets[4] } });
