/*
 * Wraps its children in a vertical scroll view with one inner view around them all. Since
 * collapsable is off, Android keeps that inner view as a native one, so contentRef stays usable
 * for measuring.
 */
import { presets } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BLOCK_GAP } from './ProTabBlock';

type Props = {
  ref?: Ref<ScrollView>;
  /** What a part's place is measured against. */
  contentRef?: Ref<View>;
  children: ReactNode;
};

/** Holds the parts of a section. */
export const ProTabScroll = ({ ref, contentRef, children }: Props) => (
  <ScrollView ref={ref} showsVerticalScrollIndicator={false}>
    <View ref={contentRef} collapsable={false} style={styles.content}>
      {children}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { gap: BLOCK_GAP, paddingTop: presets[2], paddingBottom: 13 },
});
