/*
 * Draws a horizontally scrolling row of pills and lights the one whose value equals `chosen`. The
 * choice stays with the owner: a press hands a value to `onChoose`, and the look changes when it
 * comes back as `chosen`. `useTabStrip` receives that same value and supplies both the scroll
 * view's ref and the layout handler of each pill.
 */
import { colors, HorizontalScroll, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { useTabStrip } from '@/components/list/useTabStrip';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props<Value extends string> = {
  /**
   * Every `value` must be unique, since it serves as the React key, the argument of the layout
   * handler and the test for being chosen.
   */
  tabs: readonly { label: string; value: Value }[];
  chosen: Value;
  onChoose(value: Value): void;
  look: keyof typeof LOOKS;
};

/** A few lists to choose from, side by side. It stands within a screen's margins, and scrolls up to its edges. */
export function PillTabs<Value extends string>({ tabs, chosen, onChoose, look }: Props<Value>) {
  const { pill, chosenPill, chosenText } = LOOKS[look];
  const { strip, handleLayout } = useTabStrip(chosen);

  return (
    <HorizontalScroll
      {...mouseDragProps}
      ref={strip}
      role="tablist"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map(({ label, value }) => {
        const isChosen = value === chosen;
        return (
          <Touchable
            key={value}
            role="tab"
            aria-selected={isChosen}
            drawnHeight={HEIGHT}
            onLayout={handleLayout(value)}
            onPress={() => onChoose(value)}
            style={[styles.pill, pill, isChosen && chosenPill]}
          >
            <Text preset="subheadline" weight="semibold" color={isChosen ? chosenText : 'secondary'}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </HorizontalScroll>
  );
}

/**
 * The least height of a pill, also told to `Touchable` as its drawn height. `REACH` follows from
 * it: a `MIN_TARGET` of 44 would give (44 - 36) / 2 = 4 above and below.
 */
const HEIGHT = 36;
/** Room above and below a pill in which a fingertip still counts. The scroll view would clip it otherwise. */
const REACH = (MIN_TARGET - HEIGHT) / 2;

const LOOKS = {
  filled: {
    pill: { backgroundColor: colors['gray-2'] },
    chosenPill: { backgroundColor: colors['background-accent'] },
    chosenText: 'white',
  },
  outlined: {
    pill: { borderWidth: 1.5, borderColor: colors['border-secondary'] },
    chosenPill: { borderColor: colors['border-inverse'], backgroundColor: colors['background-tertiary'] },
    chosenText: 'primary',
  },
} as const;

/**
 * The strip's negative margins and the content's padding cancel out in pairs. The first pill
 * therefore starts in line with the screen's margin and the row takes no extra height, while the
 * scroll area is larger on all sides. Change both of a pair together.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -horizontalSpacing.midLarge, marginVertical: -REACH },
  tabs: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: REACH },
  pill: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
});
