import type { ReactNode } from 'react';
import { Pressable, type ViewStyle } from 'react-native';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { HandleBar } from '@/domain/results/sheet/HandleBar';

export function Handle() {
  return (
    <HandleArea>
      <HandleBar />
    </HandleArea>
  );
}

/** The area by which the sheet is dragged. A press is only tracked, so screen readers pass over it. */
export function HandleArea({ style, children }: { style?: ViewStyle; children: ReactNode }) {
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
