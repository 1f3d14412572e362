/*
 * Draws a box with grey bars in the shape of the awaited text, one bar for a title and five for a
 * description, and presents itself to screen readers as one busy element.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { VextaAiTypography } from '@/components/primitives/VextaAiTypography';
import type { ListingText } from '@/domain/listing-texts/textDraftStore';

/**
 * Each width also serves as the key of its bar, so a width may not occur twice within one part.
 */
const LINES = { title: ['90%'], description: ['95%', '100%', '88%', '97%', '60%'] } as const;

/** In the place of a text's field, until what belongs there has arrived. */
export function TextStepSkeleton({ part }: { part: ListingText }) {
  // Being accessible as a whole, the box is announced by its label, such as "Loading your title".
  return (
    <View accessible aria-busy aria-label={`Loading your ${part}`} style={styles.box}>
      <VextaAiTypography size="sm">Vexta AI is writing...</VextaAiTypography>
      {LINES[part].map((width) => (
        <SkeletonLoader key={width} width={width} height={16} style={styles.line} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: presets[2],
    minHeight: 80,
    padding: 20,
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
  },
  line: { borderRadius: radius.sm },
});
