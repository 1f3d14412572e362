import { radius } from 'korvane';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';

export const HANDLE_HEIGHT = 20;

export function Handle() {
  return (
    <HandleArea style={styles.handle}>
      <View style={styles.bar} />
    </HandleArea>
  );
}

/** Where the sheet is dragged. A press is only counted, so it is no control. */
export function HandleArea({ style, children }: { style: ViewStyle; children: ReactNode }) {
  const { searchId } = useSearchAnalytics();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={style}
      onPress={() => SegmentService.client?.userPressedFullScreenListView({ searchId: searchId.current })}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  handle: { height: HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 50, height: 4, borderRadius: radius.full, backgroundColor: palette.grayLighter },
});
