/*
 * Draws one pill-shaped option of a radio group. It holds no selection itself: the parent says
 * whether it is selected and decides what a press means.
 */
import { StyleSheet } from 'react-native';
import { MIN_TARGET } from '../../controls/PressTarget';
import { Touchable } from '../../controls/Touchable';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';

type Props = { label: string; selected: boolean; onPress(): void; testID?: string };

/**
 * The press is passed on even when the chip is already selected, so the handler has to cope with a
 * repeat.
 */
export function TimeToleranceChip({ label, selected, onPress, testID }: Props) {
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.chip, selected && styles.selected]}
      testID={testID}
    >
      <Typography size="sm" weight="semibold" color={selected ? 'text-primary' : 'text-secondary'}>
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * The border is present in both states and only changes colour, so selecting a chip does not
 * resize it.
 */
const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_TARGET,
    // Just narrow enough for all four to show on a common phone.
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['border-primary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-100'] },
});
