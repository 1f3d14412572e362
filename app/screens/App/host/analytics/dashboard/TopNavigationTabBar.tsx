import { presets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedSwitch, horizontalSpacing } from '@/components';
import type { TopTabBarProps } from '@/core/navigation/createTopTabNavigator';
import { useProTab } from '@/core/stores/appStore';

/** In the Pro generation, what lies behind the tabs has places of its own. */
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
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingBottom: presets[3] },
});
