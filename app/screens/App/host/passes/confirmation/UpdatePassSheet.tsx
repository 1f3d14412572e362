/*
 * Wraps the update notice in a sheet that its parent opens through the ref it passes in. Both
 * buttons close the sheet, and only confirming goes on to the parent's callback.
 */
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sheetSettings } from './sheetSettings';
import { UpdatePassModalContent } from './UpdatePassModalContent';

type Props = { sheetRef: Ref<SheetHandle>; hasNewTerms: boolean; onConfirm(): void };

/** Asks for a confirmation before people's pass changes. */
export function UpdatePassSheet({ sheetRef, hasNewTerms, onConfirm }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const dismiss = () => sheet.current?.dismiss();

  return (
    <CustomSheet {...sheetSettings} sheetRef={sheet} accessibilityLabel="Confirm your changes">
      <UpdatePassModalContent
        hasNewTerms={hasNewTerms}
        onConfirm={() => {
          // Closed first, so the sheet is already on its way out when the parent begins to save or
          // navigate.
          dismiss();
          onConfirm();
        }}
        onDismiss={dismiss}
      />
    </CustomSheet>
  );
}
