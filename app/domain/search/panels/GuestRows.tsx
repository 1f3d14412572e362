import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { sumGuests } from '@/components/utils/sumGuests';
import type { GuestCounts } from '@/domain/search/guestCounts';
import { GuestRow, MAX_GUESTS } from './GuestRow';

const ROWS = [
  { stateKey: 'adults', label: 'Adults (13+)' },
  { stateKey: 'children', label: 'Children (2-12)' },
  { stateKey: 'infants', label: 'Infants (< 2)' },
  { stateKey: 'pets', label: 'Pets' },
] as const;

type Props = {
  counts: GuestCounts;
  restsWhenFull?: boolean;
  onChange(change: Partial<GuestCounts>): void;
};

/** The party of a search, a row for each kind of guest. */
export function GuestRows({ counts, ...row }: Props) {
  // The quick filters allow for a larger party: that one can only shrink.
  const room = Math.max(0, MAX_GUESTS - sumGuests(counts));

  return ROWS.map(({ stateKey, label }, index) => (
    <View key={stateKey} style={index > 0 && styles.divided}>
      <GuestRow
        {...row}
        label={label}
        stateKey={stateKey}
        value={counts[stateKey]}
        maxValue={counts[stateKey] + room}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
});
