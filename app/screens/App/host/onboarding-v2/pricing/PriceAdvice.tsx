import { Icon, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { getPriceFeedback } from '@/domain/listing-pricing/getPriceFeedback';
import type { BasePrice } from '@/domain/listing-pricing/serverOnboardingBasePriceV2';

type Props = { price: number; basePrice?: BasePrice };

/** Rates the chosen price. Takes up its room even when empty, so that nothing moves while the host chooses. */
export function PriceAdvice({ price, basePrice }: Props) {
  const feedback = getPriceFeedback(price, basePrice);
  return (
    <View aria-live="polite" style={styles.row}>
      {feedback && (
        <>
          <Icon name={feedback.icon} width={24} color={feedback.color} />
          <Typography weight="semibold">{feedback.label}</Typography>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
  },
});
