/*
 * Draws one day of the calendar as a pressable circle, with a tinted band behind it when selected.
 * Blocked days refuse presses, while muted ones look the same but accept them. Neighbouring
 * selected days join up because each cell paints its band as far as its own edge.
 */
import { format } from 'date-fns';
import { colors, presets, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { color } from '@/components/theme/color';
import { palette } from '@/components/theme/palette';
import { moderateScale } from '@/components/theme/scaling';
import { type CalendarDay, type DayMarking, toLocalDate } from './calendarDays';

const CIRCLE = moderateScale(24);
/**
 * Wider than the circle by the difference of the two spacings, so the tint shows as a ring around
 * it.
 */
const BAND = CIRCLE + presets[3] - presets[1];

type Props = DayMarking & {
  day: CalendarDay;
  isOutOfRange: boolean;
  /** Looks disabled, but takes presses. */
  isMuted: boolean;
  /** Whether the neighbour at that side is selected too. */
  joinsLeft?: boolean;
  /**
   * Has no effect unless this day is selected as well.
   */
  joinsRight?: boolean;
  onPress(day: CalendarDay): void;
};

export function DayCell({
  day,
  selected = false,
  disabled = false,
  isOutOfRange,
  isMuted,
  joinsLeft,
  joinsRight,
  onPress,
}: Props) {
  const isBlocked = disabled || isOutOfRange;
  const ink = isBlocked || isMuted ? palette.grayLighter : palette.grayDark;
  // The full date is the accessible name, since the bare number would repeat from month to month.
  const name = format(toLocalDate(day), 'EEEE, MMMM d, yyyy');

  // Later views cover earlier ones: half bands first, then the round halo, then the circle. In a
  // selected run of three, the first day joins right, the middle one both ways and the last left.
  return (
    <Touchable
      aria-label={isMuted && !isBlocked ? `${name}, unavailable` : name}
      aria-selected={selected}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={selected}
      disabled={isBlocked}
      pressedOpacity={0.5}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      {selected && joinsLeft && <View style={[styles.band, styles.left]} />}
      {selected && joinsRight && <View style={[styles.band, styles.right]} />}
      {selected && <View style={[styles.band, styles.halo]} />}
      <View style={[styles.circle, selected && styles.selected]}>
        <Text
          preset="p"
          weight={isOutOfRange ? 'medium' : 'regular'}
          color={selected ? palette.white : ink}
          maxFontSizeMultiplier={1.2}
          text={String(day.day)}
        />
      </View>
    </Touchable>
  );
}

/**
 * Seven cells share a row at about 14.29% each. The half bands meet at the cell's middle, and the
 * halo has no offsets, so the cell's centring places it.
 */
const styles = StyleSheet.create({
  cell: {
    width: `${100 / 7}%`,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    outlineOffset: -2,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: color.primary },
  band: { position: 'absolute', height: BAND, backgroundColor: colors['accent-100'] },
  halo: { width: BAND, borderRadius: BAND / 2 },
  left: { left: 0, right: '50%' },
  right: { left: '50%', right: 0 },
});
