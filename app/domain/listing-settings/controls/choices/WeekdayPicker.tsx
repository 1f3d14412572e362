/*
 * Draws a checkbox for each weekday, where checked means blocked. The caller owns the list of
 * blocked days: a press only reports the day, and the picker redraws when `blockedDays` changes.
 */
import { colors, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Choice } from '@/domain/listing-settings/controls/getChoices';

type Props = {
  /** In the order drawn. */
  options: readonly Choice[];
  /** In capitals. */
  blockedDays: readonly string[];
  /**
   * Gets the value as the option spells it, not in capitals, so the caller has to convert it
   * before comparing it with `blockedDays`.
   */
  onToggleDay(value: string): void;
};

/** The week as seven letters, of which the blocked ones are crossed out. */
export const WeekdayPicker = ({ options, blockedDays, onToggleDay }: Props) => (
  <View role="group" aria-label="Blocked days" style={styles.week}>
    {options.map(({ value, label }) => {
      // Only the option is converted: "monday" finds "MONDAY", but a blocked day listed as
      // "Monday" would never match.
      const isBlocked = blockedDays.includes(value.toUpperCase());
      // The full label is read aloud, since single letters such as T and S stand for two days
      // each.
      return (
        <Touchable
          key={value}
          role="checkbox"
          aria-label={label}
          aria-checked={isBlocked}
          pressedOpacity={0.7}
          drawnHeight={36}
          onPress={() => onToggleDay(value)}
          style={[styles.day, isBlocked && styles.blocked]}
        >
          {isBlocked && <View style={styles.stroke} />}
          <Typography weight="medium" color={isBlocked ? 'text-secondary' : 'text-primary'}>
            {value.charAt(0).toUpperCase()}
          </Typography>
        </Touchable>
      );
    })}
  </View>
);

/**
 * The stroke is positioned absolutely, so it crosses the square without pushing the letter off
 * center.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row', gap: 8, maxWidth: 400 },
  day: {
    flex: 1,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.sm,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
  },
  blocked: { backgroundColor: colors['gray-3'] },
  stroke: {
    position: 'absolute',
    width: '70%',
    height: 1,
    backgroundColor: colors['blackAlpha-full'],
    transform: [{ rotate: '-45deg' }],
  },
});
