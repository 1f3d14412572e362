import type { RefObject } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import {
  SelectMembershipSheetContent,
  type SelectMembershipSheetContentProps,
} from './SelectMembershipSheetContent';

type Props = Omit<SelectMembershipSheetContentProps, 'onClose'> & { sheetRef: RefObject<SheetHandle | null> };

/** Another plan for the pass that starts with the booking. */
export function SelectMembershipSheet({ sheetRef, ...content }: Props) {
  return (
    <CustomSheet
      isModal
      customContent
      customStyle={{ paddingBottom: 0 }}
      handleComponent={null}
      borderRadius={14}
      snapPoints={['90%']}
      sheetRef={sheetRef}
      accessibilityLabel="Select a Vedu Zivu"
    >
      {/* Built anew each time it opens, so that a choice which was not saved is gone. */}
      <SelectMembershipSheetContent {...content} onClose={() => sheetRef.current?.dismiss()} />
    </CustomSheet>
  );
}
