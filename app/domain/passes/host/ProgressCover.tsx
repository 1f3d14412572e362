/*
 * Lays a loader and a text over its parent and hands the text to the announcement hook. Mounting
 * it is what holds the back button, so it should be rendered only while the work runs.
 */
import { colors, presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { useAnnouncement } from '@/components/useAnnouncement';
import { backButton } from '@/platform/backButton';

const holdBack = () => true;

/** Covers its screen while passes go on sale or change, and holds the back button. */
export function ProgressCover({ text }: { text: string }) {
  // React runs what `onPress` returns as the cleanup on unmount. The empty list keeps one
  // registration even when `text` changes.
  useEffect(() => backButton.onPress(holdBack), []);
  useAnnouncement(text);

  return (
    <View style={styles.cover}>
      <DotsLoader dotCount={3} dotColor={colors['accent-500']} style={styles.dots} />
      <CentredText role="status" preset="headline" weight="bold" color="blue">
        {text}
      </CentredText>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    padding: presets[5],
    backgroundColor: colors['accent-50'],
  },
  dots: { width: 56 },
});
