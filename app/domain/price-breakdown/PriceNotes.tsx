/*
 * Lists the notes that `getPriceNotes` finds for the sections, one caption each. Guests see them
 * centred, hosts aligned to the start.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { type DisplaySection, getPriceNotes } from './priceLines';

type Props = { sections: readonly DisplaySection[]; isHost?: boolean; isIndented: boolean };

/**
 * The text of a note is its key as well, so `getPriceNotes` must not return the same note twice.
 */
export function PriceNotes({ sections, isHost = false, isIndented }: Props) {
  return (
    <View style={isIndented && styles.margins}>
      {getPriceNotes(sections, isHost).map((note) => (
        <Text key={note} preset="caption" color="secondary" style={[styles.note, !isHost && styles.centred]}>
          {note}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  note: { marginTop: presets[1] },
  centred: { textAlign: 'center' },
});
