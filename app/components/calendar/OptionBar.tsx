/*
 * Shows the calendar's options as pills in a row that scrolls sideways, with the chosen one
 * filled. The choice belongs to the owner: `chosen` decides the fill, the text colour and the
 * checked state, while a press only calls `onChoose`. Nothing changes here until the owner passes
 * a new `chosen`.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
// On Android the sheet's drag would take the swipes of React Native's own.
import { ScrollView } from 'react-native-gesture-handler';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { horizontalSpacing } from '@/components/theme/spacing';
import { CALENDAR_OPTIONS, type CalendarOption } from './widenDay';

type Props = { chosen: CalendarOption; onChoose(option: CalendarOption): void };

/**
 * Each option is at once the key, the label and the value reported, so the entries of
 * `CALENDAR_OPTIONS` must differ from one another, and their order there is the order on screen.
 */
export function OptionBar({ chosen, onChoose }: Props) {
  return (
    <View role="radiogroup" aria-label="Date flexibility" style={styles.bar}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
        {...mouseDragProps}
      >
        {CALENDAR_OPTIONS.map((option) => (
          <Touchable
            key={option}
            role="radio"
            aria-checked={option === chosen}
            drawnHeight={40}
            pressedOpacity={0.8}
            onPress={() => onChoose(option)}
            style={[styles.pill, option === chosen && styles.chosen]}
          >
            <Text preset="subheadline" weight="bold" color={option === chosen ? 'white' : 'dark-gray'}>
              {option}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding is on the scrolled content, not on the bar, so pills can slide to the bar's
 * edge instead of being cut off at a margin.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderColor: colors['border-secondary'] },
  pills: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  pill: {
    marginRight: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 25,
    backgroundColor: colors['gray-3'],
  },
  chosen: { backgroundColor: colors['background-accent'] },
});
