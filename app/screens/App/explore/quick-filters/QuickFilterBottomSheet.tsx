/*
 * Wraps the quick filter editor in a modal bottom sheet that presents itself on mount and reports
 * its closing in two steps. The editor's `onClose` only asks the sheet to close; the parent hears
 * `onLeave` as the animation starts and `onDismiss` once it has ended.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import {
  QUICK_FILTER_DEFINITIONS,
  type QuickFilterSheetKey,
} from '@/domain/search/quick-filters/quickFilterDefinitions';
import { QuickFilterEditor } from './QuickFilterEditor';
import { QuickFilterTestIds } from './QuickFilterTestIds';

export type QuickFilterBottomSheetProps = {
  activeSheetKey: QuickFilterSheetKey;
  histogramData?: HistogramData | null;
  /** The sheet begins to close. */
  onLeave(): void;
  /** The sheet is closed. */
  onDismiss(): void;
};

/** Opens as soon as it is mounted. */
export function QuickFilterBottomSheet({
  activeSheetKey,
  histogramData,
  onLeave,
  onDismiss,
}: QuickFilterBottomSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  // The ref is filled before effects run, and the empty list keeps a redraw from presenting the
  // sheet again.
  useEffect(() => sheet.current?.present(), []);

  const title = QUICK_FILTER_DEFINITIONS.find(({ key }) => key === activeSheetKey)?.sheetTitle ?? '';

  return (
    <BottomSheet
      isModal
      rawContent
      forwardRef={sheet}
      backdropBehavior="close"
      // Sliders and the map want the drags for themselves.
      enableContentPanningGesture={false}
      accessibilityLabel={title}
      onAnimate={(_fromIndex, toIndex) => {
        // The sheet's closed position is index -1, so an animation from 0 to -1 reports leaving,
        // while opening to 0 does not.
        if (toIndex < 0) onLeave();
      }}
      onClose={onDismiss}
    >
      <BottomSheetView testID={QuickFilterTestIds.sheet}>
        <QuickFilterEditor
          activeKey={activeSheetKey}
          title={title}
          histogramData={histogramData}
          onClose={() => sheet.current?.close()}
        />
      </BottomSheetView>
    </BottomSheet>
  );
}
