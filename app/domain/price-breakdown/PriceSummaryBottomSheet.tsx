/*
 * Shows the price sections in a modal sheet that snaps to two heights, with the title, the full
 * sections and the host's notes scrolling together. The parent holds the handle and passes the
 * lines in ready for display; nothing is computed here.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { PriceNotes } from './PriceNotes';
import { PriceSections } from './PriceSections';
import { PriceTitle } from './PriceTitle';
import type { DisplaySection } from './priceLines';

/**
 * Outside the component, so that each render hands the sheet the same array.
 */
const SNAP_POINTS = ['65%', '90%'];

type Props = { sections: readonly DisplaySection[]; forwardRef: Ref<SheetHandle> };

/** A host's view of a price that is being set. */
export function PriceSummaryBottomSheet({ sections, forwardRef }: Props) {
  // The sheet is rendered even without sections, so that the ref has something to attach to; its
  // content is left out, title included.
  return (
    <BottomSheet
      isModal
      wavePreset="waveOnly"
      dismissPreset="leftX"
      snapPoints={SNAP_POINTS}
      accessibilityLabel="Price breakdown"
      forwardRef={forwardRef}
    >
      {sections.length > 0 && (
        <BottomSheetScrollView showsVerticalScrollIndicator={false} bounces={false}>
          <PriceTitle isIndented />
          <PriceSections sections={sections} look="full" />
          <PriceNotes isIndented isHost sections={sections} />
        </BottomSheetScrollView>
      )}
    </BottomSheet>
  );
}
