/*
 * Draws the tabs as equal parts of a row, with an absolutely placed indicator behind the titles.
 * Position and selection both come from the navigator's state, so nothing is held here: a press
 * calls jumpTo, and the new index comes back as a prop and moves the indicator.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { TopTabBarProps } from '@/core/navigation/createTopTabNavigator';

/** A pill with a lighter one over the tab in sight. */
export function EarningsInsightsTabBar({ state, descriptors, jumpTo }: TopTabBarProps) {
  // With two routes the share is 50, so index 1 puts the indicator at left 50%. The floor of 1
  // keeps the division finite for an empty list.
  const share = 100 / Math.max(1, state.routes.length);

  return (
    <View role="tablist" style={styles.track}>
      <View style={[styles.indicator, { width: `${share}%`, left: `${share * state.index}%` }]} />
      {state.routes.map(({ key, name }, index) => {
        // A route without a descriptor is shown by its name and has no badge.
        const { title = name, tabBarBadge } = descriptors[key]?.options ?? {};
        const isFocused = index === state.index;
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={isFocused}
            onPress={() => jumpTo(key)}
            style={styles.tab}
          >
            <Text
              preset="subheadline"
              weight="semibold"
              numberOfLines={1}
              // The bar keeps its size.
              maxFontSizeMultiplier={1.3}
              color={isFocused ? 'text-primary' : 'text-secondary'}
            >
              {title}
            </Text>
            {tabBarBadge?.()}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The indicator is as wide as a tab because flex: 1 splits the same track evenly. Padding or a gap
 * on the track would set the two apart.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: 50,
    marginHorizontal: horizontalSpacing.midLarge,
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
  indicator: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderWidth: 3,
    borderColor: colors['border-subtle'],
    borderRadius: radius.full,
    backgroundColor: colors['background-primary'],
    pointerEvents: 'none',
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[1],
    borderRadius: radius.full,
    outlineOffset: -2,
  },
});
