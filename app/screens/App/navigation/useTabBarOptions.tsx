import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { colors, textPresets } from 'korvane';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const BAR_HEIGHT = 64;
const LABEL_SIZE = 11;
/** Five labels in larger letters than this would be cut off on a small phone. */
const LARGEST_TYPE = 1.2;
const PRESSED_OPACITY = 0.5;
const AT_ONCE = { animation: 'timing', config: { duration: 0 } } as const;

/** The `screenOptions` of every bottom tab navigator. */
export function useTabBarOptions(): BottomTabNavigationOptions {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();

  return {
    headerShown: false,
    tabBarActiveTintColor: colors['text-accent'],
    tabBarInactiveTintColor: colors['text-secondary'],
    tabBarLabelPosition: 'below-icon',
    // The bar adds the inset to its padding, but not to a height that it is given.
    tabBarStyle: [styles.bar, { height: BAR_HEIGHT + bottom }],
    tabBarIconStyle: styles.icon,
    // By default a press only ripples, which a browser does not show.
    tabBarButton: (props) => <PlatformPressable {...props} pressOpacity={PRESSED_OPACITY} />,
    // The bar is never hidden, but would animate its first appearance, and be rendered anew for each frame of that.
    tabBarVisibilityAnimationConfig: { show: AT_ONCE, hide: AT_ONCE },
    tabBarAllowFontScaling: false,
    tabBarLabelStyle: [styles.label, { fontSize: LABEL_SIZE * Math.min(fontScale, LARGEST_TYPE) }],
  };
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 2,
    backgroundColor: colors['background-primary'],
    borderColor: colors['border-subtle'],
  },
  icon: { width: 56, height: 30 },
  // The font is bold already, and the bar's own weight would embolden it twice.
  label: { ...textPresets.proxima.caption, fontFamily: 'proxima-bold', fontWeight: 'normal' },
});
