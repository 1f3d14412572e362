/*
 * Draws one span of time as a radio button and hands the whole span back on a press.
 */
import { colors, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { formatTimeSlot, type SlotSpan } from '@/domain/availability/spanSlots';

type Props = { item: SlotSpan; isSelected: boolean; handleSpanSelect(span: SlotSpan): void };

/**
 * It holds no selection itself, so a press shows only once the parent passes a new `isSelected`.
 * Pressing the selected one calls the handler again.
 */
export const SpannedSlot = ({ item, isSelected, handleSpanSelect }: Props) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    onPress={() => handleSpanSelect(item)}
    style={[styles.slot, isSelected && styles.selected]}
  >
    <Text weight="semibold" color={isSelected ? 'white' : 'secondary'}>
      {formatTimeSlot(item)}
    </Text>
  </Touchable>
);

/**
 * A least height, not a fixed one, lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  slot: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['background-accent'] },
});
