import type { Ref } from 'react';
import { Keyboard } from 'react-native';
import { BottomSheet, type BottomSheetProps, type SheetHandle } from '@/components';
import { useSnapPoints } from './useSnapPoints';

export type InUseSheetProps = Omit<BottomSheetProps, 'forwardRef'> & { ref: Ref<SheetHandle> };

/** What the sheets about a taken number and a taken address stand on. */
export function InUseSheet({ ref, onAnimate, ...rest }: InUseSheetProps) {
  const snapPoints = useSnapPoints(55, 440);

  return (
    <BottomSheet
      isModal
      forwardRef={ref}
      snapPoints={snapPoints}
      {...rest}
      onAnimate={(from, to, ...positions) => {
        // It answers a form, whose keyboard would hide it.
        if (to >= 0) Keyboard.dismiss();
        onAnimate?.(from, to, ...positions);
      }}
    />
  );
}
