/*
 * Joins the results sheet, its list, its one-line summary and the map pill. The parent owns
 * whether the sheet is collapsed and hears of changes through onCollapsedChange; the pill and the
 * summary only ask the sheet to move, through a shared ref. The sheet's position comes from the
 * provider.
 */
import { useRef } from 'react';
import type { SheetMoves } from '@/components/sheet/SheetHandle';
import { COLLAPSED_SHEET_HEIGHT, useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { COLLAPSED, OPEN, ResultsSheet } from '@/domain/results/sheet/ResultsSheet';
import { AllInPricingSheet } from './AllInPricingSheet';
import { BottomSheetHeader } from './BottomSheetHeader';
import { CategoriesMapPill } from './CategoriesMapPill';
import { Handle } from './Handle';
import { ResultsList, type ResultsListProps } from './ResultsList';

type Props = ResultsListProps & { onCollapsedChange(isCollapsed: boolean): void };

export function CategoriesBottomSheet({ onCollapsedChange, ...list }: Props) {
  // Read from the rest props without being removed, so the list still receives it.
  const { isCollapsed } = list;
  // Without results, neither the map pill nor the pricing sheet is mounted.
  const hasResults = list.listingsAmount > 0;
  const sheet = useRef<SheetMoves>(null);
  const { bottomSheetPosition } = useCategoriesProvider();

  return (
    <>
      {hasResults && (
        <CategoriesMapPill isShown={!isCollapsed} onMapPress={() => sheet.current?.snapToIndex(COLLAPSED)} />
      )}
      <ResultsSheet
        ref={sheet}
        position={bottomSheetPosition}
        collapsedHeight={COLLAPSED_SHEET_HEIGHT}
        isCollapsed={isCollapsed}
        onCollapsedChange={onCollapsedChange}
        handle={Handle}
        summary={<BottomSheetHeader {...list} onExpand={() => sheet.current?.snapToIndex(OPEN)} />}
      >
        <ResultsList {...list} />
      </ResultsSheet>
      {hasResults && <AllInPricingSheet />}
    </>
  );
}
