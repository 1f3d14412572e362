/*
 * Draws one day of the strip as a button with its weekday and number, plus a month badge on the
 * first of a month. The visible and spoken words are all written from one parsed date, and the
 * generation picks width, weekday form and disabled fill. A press hands the day text back
 * unchanged through onDaySelect, unless the card is already selected.
 */
import { parseISO } from 'date-fns/parseISO';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { writeDay } from '@/components/utils/time/writeTime';
import { DAY_HEIGHT, DAY_LOOKS, type DayGeneration } from './dayLooks';

type Props = {
  /** "yyyy-MM-dd". */
  day: string;
  isSelected: boolean;
  isDisabled: boolean;
  generation: DayGeneration;
  onDaySelect(day: string): void;
};

/**
 * The memo only helps while onDaySelect stays the same function; the other props are plain strings
 * and booleans, compared by value.
 */
export const DayCard = memo(function DayCard({
  day,
  isSelected,
  isDisabled,
  generation,
  onDaySelect,
}: Props) {
  const { width, writeWeekday, disabledFill } = DAY_LOOKS[generation];
  // parseISO reads a bare date as local midnight, so getDate below is right in every time zone;
  // new Date('2024-07-01') would be midnight UTC, which is still June 30 in America.
  const date = parseISO(day);
  // Disabled wins over selected, here and in the card's style: a chosen day without free times is
  // greyed and struck through, not white on the accent.
  const color = isSelected && !isDisabled ? 'white' : isDisabled ? 'text-tertiary' : 'text-primary';
  const struck = isDisabled && styles.struck;

  return (
    <Touchable
      aria-label={writeDay(date, 'Thursday, July 4, 2024')}
      aria-selected={isSelected}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={isSelected}
      disabled={isDisabled}
      pressedOpacity={isSelected ? 1 : 0.6}
      onPress={() => !isSelected && onDaySelect(day)}
      style={[
        styles.card,
        { width },
        isDisabled && [styles.disabled, { backgroundColor: disabledFill }],
        isSelected && !isDisabled && styles.selected,
      ]}
    >
      <Text
        preset="caption"
        weight="semibold"
        color={color}
        maxFontSizeMultiplier={1.2}
        numberOfLines={1}
        style={struck}
      >
        {writeWeekday(writeDay(date, 'Thu'))}
      </Text>
      <Text preset="headline" color={color} maxFontSizeMultiplier={1.2} style={struck}>
        {writeDay(date, '4')}
      </Text>
      {date.getDate() === 1 && (
        <View style={styles.month}>
          <Text preset="caption" weight="semibold" color="white" allowFontScaling={false}>
            {writeDay(date, 'Jul')}
          </Text>
        </View>
      )}
    </Touchable>
  );
});

/** How far a month's badge reaches above the card. */
export const BADGE_RISE = 10;

/**
 * The badge is absolute and sticks out of the card, so a row of cards needs BADGE_RISE as top
 * padding to leave room for it.
 */
const styles = StyleSheet.create({
  card: {
    height: DAY_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[1],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
    backgroundColor: colors.white,
  },
  disabled: { borderColor: colors['border-tertiary'] },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['background-accent'] },
  struck: { textDecorationLine: 'line-through' },
  month: {
    position: 'absolute',
    top: -BADGE_RISE,
    paddingHorizontal: 6,
    borderRadius: radius.sm,
    backgroundColor: colors['text-primary'],
  },
});
