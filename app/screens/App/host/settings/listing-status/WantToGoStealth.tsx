import type { Ref } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { InsteadSheet } from '@/screens/App/host/settings/InsteadSheet';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** What the host was about to do. */
  type: 'pause' | 'unlist';
  /** The word for the space: "pool" */
  arena: string;
  /** The caller dismisses the sheet. */
  onGoStealth(): void;
  onCancel(): void;
};

/** Offers stealth mode to a host who would pause or unlist their listing just to hide it from somebody. */
export const WantToGoStealth = ({ sheetRef, type, arena, onGoStealth, onCancel }: Props) => (
  <InsteadSheet
    sheetRef={sheetRef}
    title="Shhh 🤫 Introducing Stealth mode"
    text={`Your ${arena} will be hidden from search and will only be visible to guests with bookings and people you share your listing with`}
    instead={{ text: 'Go stealth', onPress: onGoStealth }}
    insist={{ text: `${type === 'pause' ? 'Pause' : 'Unlist'} ${arena} entirely`, onPress: onCancel }}
  />
);
