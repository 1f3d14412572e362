/*
 * Builds the navigator options of one bottom tab: its label, an icon that follows the focus, and
 * an optional dot. The dot is a badge with an empty text, shrunk to a small circle whose color
 * depends on its kind, and the kind is also spoken after the label. `labelOptions` leaves the icon
 * out, and `tabOptions` adds it.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { colors, Icon, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { TabDrawings } from './tabDrawings';

/** `alert`: something waits for the user's answer. `unread`: something new to look at. */
export type TabDot = 'alert' | 'unread';

const spokenDots: Record<TabDot, string> = { alert: 'needs attention', unread: 'unread' };

/**
 * With "Inbox" and `unread`, a screen reader gets "Inbox, unread". Without a dot both badge
 * options are undefined, so no badge is drawn.
 */
export const labelOptions = (label: string, dot?: TabDot): BottomTabNavigationOptions => ({
  tabBarLabel: label,
  tabBarAccessibilityLabel: dot ? `${label}, ${spokenDots[dot]}` : label,
  tabBarBadge: dot && '',
  tabBarBadgeStyle: dot && [styles.dot, styles[dot]],
});

/** The `options` of one tab. */
export function tabOptions(label: string, drawings: TabDrawings, dot?: TabDot): BottomTabNavigationOptions {
  return {
    ...labelOptions(label, dot),
    tabBarIcon: ({ focused }) => <TabIcon drawings={drawings} focused={focused} />,
  };
}

function TabIcon({ drawings, focused }: { drawings: TabDrawings; focused: boolean }) {
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Drawing = focused ? drawings.focused : drawings.resting;
  const color = focused ? 'text-accent' : 'text-secondary';
  return (
    <View style={[styles.pill, focused && styles.focusedPill]}>
      {typeof Drawing === 'string' ? (
        <Icon name={Drawing} color={color} />
      ) : (
        <Drawing width={24} height={24} color={colors[color]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  focusedPill: { backgroundColor: colors['accent-100'] },
  dot: { top: 1, end: 10, minWidth: 9, width: 9, height: 9, paddingHorizontal: 0, borderRadius: 4.5 },
  alert: { backgroundColor: colors['red-500'] },
  unread: { backgroundColor: colors['background-accent'] },
});
