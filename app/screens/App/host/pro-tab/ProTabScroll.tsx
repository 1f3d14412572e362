import { presets } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BLOCK_GAP } from './ProTabBlock';

/** Holds the parts of a section. */
export const ProTabScroll = ({ ref, children }: { ref?: Ref<ScrollView>; children: ReactNode }) => (
  <ScrollView ref={ref} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { gap: BLOCK_GAP, paddingTop: presets[2], paddingBottom: 13 } });
