/*
 * Renders the footnote to an upgrade's one-time discount; date and price arrive as finished texts,
 * so the caller decides on zone, format and currency.
 */
import { Text } from 'korvane';

type Props = {
  renewalDate: string;
  /** Each later month's, as a finished text. */
  incomingPrice: string;
};

export function LagunexPremiumMonthlyDisclaimer({ renewalDate, incomingPrice }: Props) {
  return (
    <Text preset="subheadline-small" color="secondary">
      {`*This discount is one-time only for upgrading from Nivlo and is not your monthly rate. On ${renewalDate}, you will be charged ${incomingPrice} to renew your subscription.`}
    </Text>
  );
}
