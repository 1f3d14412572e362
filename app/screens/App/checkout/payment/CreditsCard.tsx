/*
 * Draws the row that offers the guest's credits. The tick follows the checkout store, while the
 * balance comes from the caller and a press goes back to it, so the row itself changes nothing.
 */
import { colors, Text } from 'korvane';
import { LagunexSvg, moderateScale } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { OptionCard } from './OptionCard';

type Props = { balance: number; countryCode?: string | null; onPress(): void };

const SIZE = moderateScale(40);

/**
 * A balance of 0 is drawn like any other, so hiding the row is up to the caller.
 */
export function CreditsCard({ balance, countryCode, onPress }: Props) {
  const applyCredits = useCheckoutStore((state) => state.applyCredits);

  return (
    <OptionCard
      picture={<LagunexSvg icon="Duckie" width={SIZE} height={SIZE} color={colors['yellow-500']} />}
      title="Apply Lagunex credits?"
      isTicked={applyCredits}
      onPress={onPress}
    >
      <Text preset="caption" color="secondary">
        You have {Localization(countryCode).formatCurrency(balance, { showZeroCents: true })}
      </Text>
    </OptionCard>
  );
}
