/*
 * Offers the user's credits as a card with a tick box, and shows the balance in the currency
 * format of the given country.
 */
import { colors, Text } from 'korvane';
import { LagunexSvg, moderateScale } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { OptionCard } from './OptionCard';

type Props = { balance: number; isApplied: boolean; countryCode?: string | null; onPress(): void };

const SIZE = moderateScale(40);

/**
 * isApplied is a plain boolean, so OptionCard draws its box for false too, and a press anywhere on
 * the card reaches onPress.
 */
export function CreditsCard({ balance, isApplied, countryCode, onPress }: Props) {
  return (
    <OptionCard
      picture={<LagunexSvg icon="Duckie" width={SIZE} height={SIZE} color={colors['yellow-500']} />}
      title="Apply Lagunex credits?"
      isTicked={isApplied}
      onPress={onPress}
    >
      <Text preset="caption" color="secondary">
        You have {Localization(countryCode).formatCurrency(balance, { showZeroCents: true })}
      </Text>
    </OptionCard>
  );
}
