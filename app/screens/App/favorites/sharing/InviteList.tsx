/*
 * Wraps the friends' rows in a modal sheet that opens to 90%. The caller holds the handle and does
 * the removing; all props but sheetRef go straight to SeeList.
 */
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import type { Friend } from './Invitee';
import { SeeList } from './SeeList';

const SNAP_POINTS = ['90%'];

type Props = {
  sheetRef: Ref<SheetHandle>;
  friends: readonly Friend[];
  isRemoving: boolean;
  onRemove(ids: number[]): void;
  onInvite(): void;
};

/** The sheet with the friends who may add to the list. */
export const InviteList = ({ sheetRef, ...list }: Props) => (
  <CustomSheet
    isModal
    wavySheet
    canClose
    sheetRef={sheetRef}
    snapPoints={SNAP_POINTS}
    accessibilityLabel="Friends"
  >
    <SeeList {...list} />
  </CustomSheet>
);
