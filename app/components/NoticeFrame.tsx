import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CentredText } from '@/components/text/CentredText';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  drawing: ReactNode;
  title: string;
  message?: string;
  /** For a failure, which a screen reader reads out at once. */
  isAlert?: boolean;
  /** A button that leads on, under the words. */
  children?: ReactNode;
};

/** How the whole app says that something is empty or has failed. It stands in the middle of the free space. */
export function NoticeFrame({ drawing, title, message, isAlert, children }: Props) {
  // Many lists run to the screen's edges, and the smallest screens are no wider than this.
  const maxWidth = Math.min(320, useWindowDimensions().width - 2 * horizontalSpacing.midLarge);

  return (
    <View style={styles.notice}>
      {drawing}
      <View role={isAlert ? 'alert' : undefined} style={[styles.words, { maxWidth }]}>
        <CentredText role="heading" preset="title-4" weight="bold">
          {title}
        </CentredText>
        {!!message && <CentredText color="secondary">{message}</CentredText>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    paddingVertical: presets[5],
  },
  words: { gap: presets[2] },
});
