/*
 * Builds one row on lost earnings by filling the shared info row with an icon, the caller's title
 * and a sentence whose bold part is the reservation's amount, formatted for its listing's country.
 */
import { Text } from 'korvane';
import { LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { InfoText } from './InfoText';

type Props = {
  title: string;
  /**
   * Names only the fields read here, so a larger reservation object fits.
   */
  reservation: { host_will_earn?: number | null; poolPrivate?: { country_code: string } | null };
};

/** What the host would have earned: nothing, where a pass pays for the visit. */
export function EarningsPenalty({ title, reservation: { host_will_earn, poolPrivate } }: Props) {
  return (
    <InfoText
      graphic={<LagunexSvg icon="PenaltyEarnings" />}
      title={title}
      description={
        <>
          You will lose out on{' '}
          <Text preset="subheadline" weight="bold">
            {Localization(poolPrivate?.country_code).formatCurrency(host_will_earn)} in earnings.
          </Text>
        </>
      }
    />
  );
}
