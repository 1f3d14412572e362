import type { KeyboardEvent, SyntheticEvent } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

/** A clear window above the app. React would hand the presses in it on to a pressable around its owner. */
export function ModalWindow(props: ModalProps) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it is never drawn, and only stops what bubbles through it
    <div hidden onClick={keepInside} onKeyDown={keepPressKeysInside}>
      {/* Else a list in here would leave its scrolling to the list in which the owner stands. */}
      <VirtualizedListContextResetter>
        <Modal transparent {...props} />
      </VirtualizedListContextResetter>
    </div>
  );
}

const keepInside = (event: SyntheticEvent) => event.stopPropagation();

// Other keys must still reach those who listen on the document.
function keepPressKeysInside(event: KeyboardEvent) {
  if (event.key === 'Enter' || event.key === ' ') keepInside(event);
}
