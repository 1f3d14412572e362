import { Text, Touchable } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { lagunexPalette } from '@/components/theme/lagunexPalette';

export type ReservationsTab = 'today' | 'upcoming' | 'past';

const TABS: { key: ReservationsTab; label: string }[] = [
  { key: 'today', label: 'Today' },
  { key: 'upcoming', label: 'Upcoming' },
  { key: 'past', label: 'Book again' },
];

type Props = {
  incomingInitialTab: ReservationsTab;
  onStateChange(tab: ReservationsTab): void;
  todayCount?: number;
  upcomingCount?: number;
  pastCount?: number;
  /** New counts leave the choice alone. */
  skipAutoUpdate?: boolean;
};

/** The guest's three lists of bookings. It chooses the first that has any, once the counts are known. */
export function ReservationStatusPills(props: Props) {
  const { incomingInitialTab, onStateChange, skipAutoUpdate = false } = props;
  const { todayCount = 0, upcomingCount = 0, pastCount = 0 } = props;
  const [selected, setSelected] = useState(incomingInitialTab);

  function select(tab: ReservationsTab) {
    setSelected(tab);
    onStateChange(tab);
  }

  const followCounts = useEffectEvent((counts: number[]) => {
    const first = TABS.find((_, index) => (counts[index] ?? 0) > 0);
    if (first && !skipAutoUpdate) select(first.key);
  });
  useEffect(
    () => followCounts([todayCount, upcomingCount, pastCount]),
    [todayCount, upcomingCount, pastCount],
  );

  return (
    <View role="tablist" style={styles.pills}>
      {TABS.map(({ key, label }) => {
        const isSelected = key === selected;
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={isSelected}
            drawnHeight={HEIGHT}
            onPress={() => select(key)}
            style={[styles.pill, isSelected && styles.selected]}
          >
            <Text preset="subheadline" weight="semibold" color={isSelected ? 'white' : 'secondary'}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const HEIGHT = 36;

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  pill: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: moderateScale(14),
    borderRadius: moderateScale(20),
    backgroundColor: lagunexPalette.gray4,
  },
  selected: { backgroundColor: lagunexPalette.blue },
});
