import { Text } from 'korvane';
import { Localization } from '@/core/localization/Localization';

type Props = { amount: number; countryCode?: string | null };

/** When a party grows, a deposit can become due for the first time. It is no part of the price. */
export const DepositNote = ({ amount, countryCode }: Props) =>
  amount > 0 ? (
    <Text preset="caption" color="secondary">
      A refundable deposit of {Localization(countryCode).formatCurrency(amount)} is held as well, until 24
      hours after your booking.
    </Text>
  ) : null;
