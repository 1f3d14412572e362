/*
 * Shows a confirmation sheet that keeps no state of its own. The parent opens it through
 * `sheetRef`, does the removal in `onDelete` and reports progress through `loading`; pressing the
 * button does not itself close the sheet.
 */
import type { Ref } from 'react';
import { Button, CustomSheet, type SheetHandle } from '@/components';
import { SheetStep } from './SheetStep';

/**
 * Serves both as the visible heading and as the sheet's accessibility label.
 */
const TITLE = 'Are you sure you want to remove?';

type Props = { sheetRef: Ref<SheetHandle>; loading: boolean; onDelete(): void };

/** Asks before a listing leaves the list that is being browsed. */
export function DeleteListFromCollection({ sheetRef, loading, onDelete }: Props) {
  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      addHorizontalSpacing
      sheetRef={sheetRef}
      accessibilityLabel={TITLE}
    >
      <SheetStep
        title={TITLE}
        message="You won't see this listing in your collection anymore"
        loading={loading}
      >
        <Button preset="fullWidthSummerSun" text="Remove" onPress={onDelete} />
      </SheetStep>
    </CustomSheet>
  );
}
