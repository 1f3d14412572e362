/*
 * Draws a pressable row that names the card it is given, or asks for a payment method where there
 * is none; what a press leads to is up to the caller.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import type { PaymentSource } from '@/core/stores/userStore';
import { getCardLagunexIcon } from '@/domain/payments/getCardLagunexIcon';

type Props = {
  /** The one that will be charged. */
  card?: PaymentSource;
  onPress(): void;
};

/**
 * A card ending in 4242 shows as `**** **** **** 4242`, while the label speaks its brand and last
 * digits. Without a card the label is undefined, which leaves the visible words to name the
 * button.
 */
export const CardRow = ({ card, onPress }: Props) => (
  <Touchable
    aria-label={card && `Pay with ${card.brand} ending in ${card.last4}, change`}
    onPress={onPress}
    style={styles.row}
  >
    <LagunexSvg icon={getCardLagunexIcon(card)} width={40} height={26} />
    <Text preset="subheadline" weight="semibold" style={styles.words}>
      {card ? `**** **** **** ${card.last4}` : 'Add a payment method'}
    </Text>
    <LagunexSvg icon="ChevronRight" width={16} height={16} color={colors['neutralLight-500']} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: 56,
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  words: { flex: 1 },
});
