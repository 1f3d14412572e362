import { useEffect, useRef, useState } from 'react';
import { BottomSheet, type SheetHandle, useSnapPoints } from '@/components';
import { AmenityForm } from './AmenityForm';
import { type AmenityItem, isCustomAmenity } from './AmenityItem';

/** From the question to the buttons, on a short phone. */
const LEAST_HEIGHT = 480;

type Props = {
  amenity: AmenityItem;
  /** Hears what the host offers now, or takes away. */
  onUpdate(amenity: AmenityItem): void;
  /** When the sheet has gone. */
  onDismiss(): void;
};

/** Opens as soon as it is mounted. Nothing reaches the server from here: the editor saves all at once. */
export function AmenityBottomSheet({ amenity, onUpdate, onDismiss }: Props) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);

  const [isPremium, setIsPremium] = useState(amenity.price_amount > 0);
  const share = isPremium ? 90 : 70;
  const snapPoints = useSnapPoints(isCustomAmenity(amenity) ? 95 : share, LEAST_HEIGHT);

  /** The buttons can still be pressed while the sheet goes. */
  const isLeaving = useRef(false);
  function finish(changed: AmenityItem) {
    if (isLeaving.current) return;
    isLeaving.current = true;
    onUpdate(changed);
    sheet.current?.dismiss();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      accessibilityLabel={amenity.title || 'Add your own amenity'}
      snapPoints={snapPoints}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      onClose={onDismiss}
    >
      <AmenityForm amenity={amenity} isPremium={isPremium} onPremiumChange={setIsPremium} onFinish={finish} />
    </BottomSheet>
  );
}
