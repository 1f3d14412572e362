import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import type { GuestPass } from '@/domain/passes/passFragments';
import { ManageMembershipSheet } from './ManageMembershipSheet';
import { MembershipSingleCard } from './MembershipSingleCard';

/** A card of the carousel, with the sheet for all else that can be done about its pass. */
export function MembershipCard({ width, item }: { width: number; item: GuestPass }) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <MembershipSingleCard width={width} item={item} onMorePress={() => sheet.current?.present()} />
      <ManageMembershipSheet sheetRef={sheet} guestPass={item} />
    </>
  );
}
