/*
 * Draws one calendar day as a button, and passes its own date to `onPress`. The season gives both
 * the fill and the last words of the spoken label, so the colour is not the only sign of it.
 */
import { parseISO } from 'date-fns/parseISO';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { writeDay } from '@/components/utils/time/writeTime';
import { getSeason } from './getSeason';
import { SEASON_DETAILS, SEASONAL_COLORS } from './seasonDetails';

/**
 * Memoization compares these props one by one, so `onPress` must stay the same function between
 * renders.
 */
type Props = {
  /** "yyyy-MM-dd" */
  date: string;
  isSelected: boolean;
  /**
   * Comes before `isSelected` in the look: the day is grey and without a fill, even when selected.
   */
  disabled: boolean;
  onPress(date: string): void;
};

/** A day in the colour of its season. A choice draws only those days again that it changes. */
export const SeasonDay = memo(function SeasonDay({ date, isSelected, disabled, onPress }: Props) {
  const season = getSeason(date);
  // Local midnight of that date, so the number drawn is the day in the string in every time zone.
  const day = parseISO(date);
  const fill = isSelected ? colors['blackAlpha-full'] : SEASONAL_COLORS[season];

  return (
    <Touchable
      aria-label={`${writeDay(day, 'Thursday, July 4, 2024')}, ${SEASON_DETAILS[season].label}`}
      aria-selected={isSelected}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={isSelected}
      disabled={disabled}
      pressedOpacity={0.5}
      onPress={() => onPress(date)}
      style={styles.target}
    >
      <View style={[styles.cell, !disabled && { backgroundColor: fill }]}>
        <Text
          preset="subheadline"
          weight={disabled ? 'regular' : 'bold'}
          color={disabled ? 'tertiary' : isSelected ? 'white' : 'blackAlpha-full'}
          maxFontSizeMultiplier={1.2}
        >
          {day.getDate()}
        </Text>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  target: { flexGrow: 1, padding: presets[1] / 2, borderRadius: radius.sm, outlineOffset: -2 },
  cell: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.sm },
});
