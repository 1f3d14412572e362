/*
 * Draws one row of a guest picker: a caption, a minus button, the count and a plus button. It
 * holds no state, so a press only calls the owner's handler, and the number changes once the owner
 * passes a new count.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { verticalSpacing } from '@/components/theme/spacing';

type Props = {
  /** Names the two buttons. */
  kind: string;
  text: string;
  count: number;
  /** Only pales the minus button: whether a count is too low is the owner's to decide. */
  isAtFloor: boolean;
  /**
   * Neither handler is told a count, so the owner has to bind the next one before passing them in.
   */
  onDecrease(): void;
  onIncrease(): void;
};

/**
 * Both buttons get a label built from kind, since a dash and a plus say little when read aloud:
 * 'Pets' gives "Decrease Pets" and "Increase Pets".
 */
export function GuestCounter({ kind, text, count, isAtFloor, onDecrease, onIncrease }: Props) {
  return (
    <View style={styles.row}>
      <Text preset="h4" weight="regular" text={text} style={styles.text} />
      <Button
        preset={isAtFloor ? 'inverseFab' : 'skyFab'}
        text="—"
        textStyle={[styles.sign, styles.dash]}
        accessibilityLabel={`Decrease ${kind}`}
        onPress={onDecrease}
      />
      <Text preset="p" weight="bold" text={String(count)} aria-live="polite" style={styles.count} />
      <Button
        preset="skyFab"
        text="+"
        textStyle={styles.sign}
        accessibilityLabel={`Increase ${kind}`}
        onPress={onIncrease}
      />
    </View>
  );
}

/**
 * The caption takes the free width and the count has a fixed one, so the buttons stay put when 9
 * becomes 10.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: verticalSpacing.medium,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  text: { flex: 1 },
  sign: { fontSize: 26, lineHeight: 30 },
  // Narrowed to the width of the plus.
  dash: { transform: [{ scaleX: 0.5 }] },
  count: { width: moderateScale(35), textAlign: 'center' },
});
