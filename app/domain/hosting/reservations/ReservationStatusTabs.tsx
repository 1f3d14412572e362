import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { HostBookingsInputStatus } from '@/core/graphql/generated';

const TABS: { label: string; value: HostBookingsInputStatus }[] = [
  { label: 'Pending & Upcoming', value: 'Upcoming' },
  { label: 'Past', value: 'Past' },
];

type Props = { status: HostBookingsInputStatus; setStatus(status: HostBookingsInputStatus): void };

/** The two lists of a host's bookings. */
export const ReservationStatusTabs = ({ status, setStatus }: Props) => (
  <View role="tablist" style={styles.tabs}>
    {TABS.map(({ label, value }) => {
      const isShown = value === status;
      return (
        <Touchable
          key={value}
          role="tab"
          aria-selected={isShown}
          drawnHeight={HEIGHT}
          onPress={() => setStatus(value)}
          style={[styles.tab, isShown && styles.shown]}
        >
          <Text preset="subheadline" weight="semibold" color={isShown ? 'primary' : 'secondary'}>
            {label}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const HEIGHT = 36;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  tab: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: presets[3],
    borderWidth: 1.5,
    borderColor: colors['border-secondary'],
    borderRadius: radius.full,
  },
  shown: { borderColor: colors['border-inverse'], backgroundColor: colors['background-tertiary'] },
});
