import { Touchable } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';

type Props = {
  label: string;
  height: string;
  /** Mounts anew at each opening. */
  content: ReactNode;
  children: ReactNode;
};

/** A sheet hidden behind a long press. The children look and read as they would without it. */
export function LongPressSheet({ label, height, content, children }: Props) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Touchable
        role="none"
        accessible={false}
        tabIndex={-1}
        pressedOpacity={1}
        onLongPress={() => sheet.current?.present()}
      >
        {children}
      </Touchable>
      <BottomSheet
        isModal
        forwardRef={sheet}
        snapPoints={[height]}
        accessibilityLabel={label}
        backdropBehavior="close"
      >
        {content}
      </BottomSheet>
    </>
  );
}
