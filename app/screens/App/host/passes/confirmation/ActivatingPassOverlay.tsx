import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';

const WORDS = 'Activating your pass';

/** Covers the whole screen meanwhile. */
export function ActivatingPassOverlay() {
  useAnnouncement(WORDS);

  return (
    <View style={styles.cover}>
      <DotsLoader dotCount={3} dotColor={colors.blue} style={styles.dots} />
      <Text preset="headline" weight="bold" color="blue">
        {WORDS}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    backgroundColor: colors['accent-50'],
  },
  dots: { width: 56 },
});
