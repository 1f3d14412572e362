import { colors, LinearGradient, presets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedSwitch, horizontalSpacing } from '@/components';
import type { TopTabBarProps } from '@/core/navigation/createTopTabNavigator';
import { useProTab } from '@/core/stores/appStore';

/** Hosts with the Pro tab find these pages elsewhere, and get no bar. */
export function TopNavigationTabBar({ state, descriptors, jumpTo }: TopTabBarProps) {
  const { width } = useWindowDimensions();
  const isProTab = useProTab();
  if (isProTab) return null;

  const names = state.routes.map(({ name }) => name);
  const show = (name: string) => {
    const route = state.routes.find((each) => each.name === name);
    if (route) jumpTo(route.key);
  };

  return (
    <View style={styles.bar}>
      <AnimatedSwitch
        accessibilityLabel="What to see of your listing"
        values={names}
        descriptors={descriptors}
        active={names[state.index] ?? names[0] ?? ''}
        width={width - 2 * horizontalSpacing.midLarge}
        height={50}
        onChange={show}
      />
      <LinearGradient colors={[colors.white, `${colors.white}00`]} style={styles.fade} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1, alignItems: 'center', paddingBottom: presets[3] },
  // What scrolls away beneath the bar fades, rather than being cut. At the top, a tab's own margin lies there.
  fade: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: presets[2],
    pointerEvents: 'none',
  },
});
