/*
 * Shows photo advice in a bottom sheet that the parent controls through `isDue`. The sheet is
 * mounted the first time it is due and stays mounted from then on, while an effect collapses or
 * closes it through its ref. Its position is written to the shared value from the parent, so that
 * other views can move along with it.
 */
import { presets, Typography } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Button } from '@/components/button/Button';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';

type Props = {
  listingType: ListingTypeName;
  /** The sheet peeks out at the bottom while this is true, and closes once the host has photos. */
  isDue: boolean;
  /** Receives the sheet's position: -1 while it is closed, 0 while it peeks out. */
  position: SharedValue<number>;
};

export function PhotoTipsSheet({ listingType, isDue, position }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The sheet has one snap point. A screen of exactly 750 still gets the taller share, 80%.
  const height = useScreenHeight() > 750 ? '70%' : '80%';
  const [hasBeenDue, setHasBeenDue] = useState(isDue);
  // Set while rendering, so React renders again at once with the new value; the check on
  // `hasBeenDue` prevents a loop. It never turns back to false, since unmounting the sheet would
  // cut off its closing movement.
  if (isDue && !hasBeenDue) setHasBeenDue(true);

  // Runs after the commit, when a sheet mounted in that render can have filled the ref. Before the
  // sheet was ever due, the ref is null and the call does nothing.
  useEffect(() => {
    if (isDue) sheet.current?.collapse();
    else sheet.current?.close();
  }, [isDue]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!hasBeenDue) return null;
  return (
    <BottomSheet
      forwardRef={sheet}
      waveText="Tips for better photos"
      snapPoints={[height]}
      // Nothing could reopen the sheet.
      enablePanDownToClose={false}
      animatedIndex={position}
    >
      <SheetScroll contentContainerStyle={styles.body}>
        <Typography role="heading" variant="title" size="lg">
          Taking better photos
        </Typography>
        <Typography color="secondary">{adviseOn(listingType)}</Typography>
        <Button preset="fullWidthDark" text="Got it" onPress={() => sheet.current?.collapse()} />
      </SheetScroll>
    </BottomSheet>
  );
}

/**
 * A missing type counts as a pool and keeps the sentence about water; other types start at "From
 * the furniture".
 */
const adviseOn = (listingType: ListingTypeName) =>
  [
    wordForSpace(
      'When taking a photo from a phone, capture your pool shots with your device in a horizontal position. Remember, these photos will also appear on desktop – so anything under 1024 X 683 (2:3) will be too small.',
      listingType,
    ),
    `${!listingType || listingType === ListingType.pool ? 'Your pool is more than just water. ' : ''}From the furniture to the gazebo and from the grassy lawn to the charcoal grill – show guests the full experience!`,
    'Pro tip: take photos at "magic hour" (just before sunset) for the best lighting.',
  ].join('\n\n');

const styles = StyleSheet.create({
  body: { gap: presets[3], padding: horizontalSpacing.midLarge, paddingTop: presets[4] },
});
