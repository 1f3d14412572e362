/*
 * A row of two tabs for choosing between completed and upcoming transactions. It keeps no state:
 * the parent passes the chosen type and has to change it in onChoose for the selection to move.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { TransactionType } from './transactionDocuments';

const TABS = [
  { type: 'completed', label: 'Completed' },
  { type: 'upcoming', label: 'Upcoming' },
] as const;

type Props = { chosen: TransactionType; onChoose(type: TransactionType): void };

/**
 * A press on the chosen tab calls onChoose as well, so the parent decides whether that means
 * anything.
 */
export const TransactionTypeTabs = ({ chosen, onChoose }: Props) => (
  <View role="tablist" style={styles.tabs}>
    {TABS.map(({ type, label }) => (
      <Touchable
        key={type}
        role="tab"
        aria-selected={type === chosen}
        onPress={() => onChoose(type)}
        style={[styles.tab, type === chosen && styles.chosen]}
      >
        <Text weight="semibold" color={type === chosen ? 'primary' : 'secondary'}>
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * The border is there on both tabs and only its colour changes, which keeps the labels in place.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: presets[4] },
  tab: {
    justifyContent: 'center',
    minHeight: MIN_TARGET,
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
  chosen: { borderBottomColor: colors['border-accent'] },
});
