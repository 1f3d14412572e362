import { HorizontalScroll, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components';
import { lazyPiece } from '@/components/lazyPiece';
import type { HistogramData } from '@/domain/search/HistogramData';
import { STRIP_HEIGHT, STRIP_INSET } from '@/screens/App/explore/tabs/stripLook';
import type { QuickFilterBottomSheetProps } from './QuickFilterBottomSheet';
import { QuickFilterPill } from './QuickFilterPill';
import { useQuickFilters } from './useQuickFilters';

// Sliders, map and statechart come with the first sheet.
const QuickFilterBottomSheet = lazyPiece<QuickFilterBottomSheetProps>(
  () => require('./QuickFilterBottomSheet').QuickFilterBottomSheet,
);

/** The parts of a search that are changed most, each a press away from the results. */
export function QuickFilters({ histogramData }: { histogramData?: HistogramData | null }) {
  const { items, opening, handleItemPress, handleLeave, handleDismiss } = useQuickFilters(histogramData);

  return (
    <>
      <View role="toolbar" aria-label="Quick filters" style={styles.strip}>
        <HorizontalScroll {...mouseDragProps} contentContainerStyle={styles.row}>
          {items.map((item) => (
            <QuickFilterPill key={item.definition.key} {...item} onItemPress={handleItemPress} />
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
