import type { Ref } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { InsteadSheet } from '@/screens/App/host/settings/InsteadSheet';

type Props = {
  sheetRef: Ref<SheetHandle>;
  title: string;
  subtitle: string;
  primaryButtonTitle: string;
  /** The word for the space: "pool" */
  arena: string;
  /** The caller dismisses the sheet. */
  onConfirmPause(): void;
  onUnlist(): void;
};

/** Offers a pause or blocked dates to a host whose reason to unlist is temporary. */
export const WantToGoOffseasonOrBlockDates = ({
  sheetRef,
  title,
  subtitle,
  primaryButtonTitle,
  arena,
  onConfirmPause,
  onUnlist,
}: Props) => (
  <InsteadSheet
    sheetRef={sheetRef}
    title={title}
    text={subtitle}
    instead={{ text: primaryButtonTitle, onPress: onConfirmPause }}
    insist={{ text: `Unlist my ${arena}`, onPress: onUnlist }}
  />
);
