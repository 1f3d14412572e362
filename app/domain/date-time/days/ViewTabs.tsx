/*
 * Draws the Week and Month tabs. The caller holds the current view and gets each press through
 * onPress, also one on the tab that is already active, so it must cope with a view that doesn't
 * change.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';

export type DaysView = 'week' | 'month';

const TABS: readonly { view: DaysView; title: string }[] = [
  { view: 'week', title: 'Week' },
  { view: 'month', title: 'Month' },
];

export const ViewTabs = ({ view, onPress }: { view: DaysView; onPress(view: DaysView): void }) => (
  <View role="tablist" style={styles.tabs}>
    {TABS.map((tab) => {
      const isActive = tab.view === view;
      return (
        <Touchable
          key={tab.view}
          role="tab"
          aria-selected={isActive}
          onPress={() => onPress(tab.view)}
          style={styles.tab}
        >
          <View style={[styles.line, isActive && styles.active]}>
            <Text preset="headline" weight="semibold" color={isActive ? 'blue' : 'secondary'}>
              {tab.title}
            </Text>
          </View>
        </Touchable>
      );
    })}
  </View>
);

/**
 * The inactive line keeps a transparent border of the same width, so the active one only changes
 * color and the titles stay in place.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: presets[3] },
  tab: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  line: { paddingVertical: 2, borderBottomWidth: 2, borderColor: colors.transparent },
  active: { borderColor: colors['border-accent'] },
});
