/*
 * Draws the row of pills and, while `useQuickFilters` reports an opening, the sheet that belongs
 * to it. Presses go from a pill to the hook, which answers with new items or an opening; the sheet
 * reports back through `handleLeave` and `handleDismiss`. The row also scrolls itself to the vibes
 * pill when that one becomes selected.
 */
import { HorizontalScroll, presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components';
import { lazyPiece } from '@/components/lazyPiece';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { STRIP_HEIGHT, STRIP_INSET } from '@/screens/App/explore/tabs/stripLook';
import type { QuickFilterBottomSheetProps } from './QuickFilterBottomSheet';
import { QuickFilterPill } from './QuickFilterPill';
import { useQuickFilters } from './useQuickFilters';

// Sliders, map and statechart come with the first sheet.
const QuickFilterBottomSheet = lazyPiece<QuickFilterBottomSheetProps>(
  () => require('./QuickFilterBottomSheet').QuickFilterBottomSheet,
);

/**
 * Gives the row time to lay out; a scroll at once could use an old place, or the initial 0.
 */
const SCROLL_DELAY_MS = 100;

/** The parts of a search that are changed most, each a press away from the results. */
export function QuickFilters({ histogramData }: { histogramData?: HistogramData | null }) {
  const { items, opening, handleItemPress, handleLeave, handleDismiss } = useQuickFilters(histogramData);
  const row = useRef<ScrollView>(null);
  const vibesX = useRef(0);
  // A string, so the effect below runs again when the label changes but not merely because `items`
  // is a new array.
  const vibes = items.find(({ definition, isSelected }) => isSelected && definition.key === 'vibes')?.label;

  // Kept in a ref, since a new place needs no redraw.
  function noteVibesPlace({ nativeEvent }: LayoutChangeEvent) {
    vibesX.current = nativeEvent.layout.x;
  }

  // A picture on Home can choose a vibe, and only its pill tells what the results are narrowed to.
  useEffect(() => {
    if (!vibes) return;
    // Taking off the inset leaves the pill as far from the edge as the first pill is at rest.
    const timer = setTimeout(
      () => row.current?.scrollTo({ x: vibesX.current - STRIP_INSET }),
      SCROLL_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [vibes]);

  // Keyed by the opening's id, so another opening mounts a new sheet with state of its own. The
  // dismissal passes the same id, which tells the hook which opening has ended.
  return (
    <>
      <View role="toolbar" aria-label="Quick filters" style={styles.strip}>
        <HorizontalScroll ref={row} {...mouseDragProps} contentContainerStyle={styles.row}>
          {items.map((item) => (
            <QuickFilterPill
              key={item.definition.key}
              {...item}
              onItemPress={handleItemPress}
              onLayout={item.definition.key === 'vibes' ? noteVibesPlace : undefined}
            />
          ))}
        </HorizontalScroll>
      </View>
      {opening && (
        <QuickFilterBottomSheet
          key={opening.id}
          activeSheetKey={opening.activeSheetKey}
          histogramData={histogramData}
          onLeave={handleLeave}
          onDismiss={() => handleDismiss(opening.id)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: STRIP_HEIGHT, justifyContent: 'center' },
  row: { alignItems: 'center', gap: presets[2], paddingHorizontal: STRIP_INSET },
});
