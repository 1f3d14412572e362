import { presets, Text } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components';
import { dropHours } from './storeHours';

/** Stands where the times would, had the listing any. Nobody may go on with the hours that they came with. */
export function NoFreeDay() {
  useEffect(dropHours, []);
  return (
    <Text role="status" color="secondary" style={styles.words}>
      No day is free at the moment
    </Text>
  );
}

const styles = StyleSheet.create({
  words: {
    paddingVertical: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
    textAlign: 'center',
  },
});
