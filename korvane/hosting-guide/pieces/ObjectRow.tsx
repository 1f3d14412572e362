/*
 * Puts a small model, passed as children, next to a title and body, and changes the layout as the
 * window or type size changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { presets } from '../../presets';
import { GuideTexts } from './GuideTexts';
import { useIsCramped } from './useIsCramped';

type Props = { title: string; body: string; children: ReactNode };

/** A little model beside its texts; above them, where they need the width. */
export function ObjectRow({ title, body, children }: Props) {
  // A window 390 wide gives a row at font scale 1; at 1.3 it counts as 300, below the limit of
  // 330, and stacks.
  const isCramped = useIsCramped();

  return (
    <View style={isCramped ? styles.stack : styles.row}>
      {children}
      <View style={!isCramped && styles.texts}>
        <GuideTexts size="xs" title={title} body={body} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { alignItems: 'flex-start', gap: 12 },
  row: { flexDirection: 'row', gap: presets[3] },
  texts: { flex: 1 },
});
