/*
 * Fills the place of a title or description field with placeholder bars while its text is on the
 * way. `part` chooses the bars, the shape of the box and the words of the spoken label.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { VextaAiTypography } from '@/components/primitives/VextaAiTypography';
import { moderateScale } from '@/components/theme/scaling';
import type { ListingText } from './textDraftStore';

/**
 * One bar for each width. The widths serve as React keys too, so none may occur twice within a
 * part.
 */
const LINES = { title: ['90%'], description: ['95%', '100%', '88%', '97%', '60%'] } as const;

type Props = {
  part: ListingText;
  /** The assistant is still writing the text, as opposed to a text that is loading. */
  isBeingWritten?: boolean;
};

/** Placeholder for a text's field until the text has arrived. */
export function TextFieldSkeleton({ part, isBeingWritten = false }: Props) {
  // `accessible` turns the box into a single element, so that a screen reader speaks the label and
  // not the parts within.
  return (
    <View accessible aria-busy aria-label={`Loading your ${part}`} style={[styles.box, styles[part]]}>
      {isBeingWritten && <VextaAiTypography size="sm">Vexta AI is writing...</VextaAiTypography>}
      {LINES[part].map((width) => (
        <SkeletonLoader key={width} width={width} height={16} style={styles.line} />
      ))}
    </View>
  );
}

/**
 * The title's height, side padding and corners equal those of TitleInput's blue frame. If only one
 * of them changes, the layout may jump as the text arrives.
 */
const styles = StyleSheet.create({
  box: { gap: presets[2], borderWidth: 1, borderColor: colors['border-secondary'] },
  title: { minHeight: 80, justifyContent: 'center', paddingHorizontal: 20, borderRadius: radius.md },
  description: { minHeight: 350, padding: presets[3], borderRadius: moderateScale(24) },
  line: { borderRadius: radius.sm },
});
