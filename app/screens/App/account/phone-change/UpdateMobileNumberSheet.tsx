/*
 * Passes the caller's ref to a modal sheet with one 95% snap point and no handle.
 */
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';

export function UpdateMobileNumberSheet({ sheetRef }: { sheetRef: Ref<SheetHandle> }) {
  return (
    <CustomSheet sheetRef={sheetRef} isModal customContent snapPoints={['95%']} handleComponent={null} />
  );
}
