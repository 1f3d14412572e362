/*
 * Reads from a browser's input event where the caret stands after a change, and whether a forward
 * delete made it.
 */
import type { TextInputChangeEvent } from 'react-native';
import type { EditHint } from './EditHint';

export function readEditHint(event: TextInputChangeEvent): EditHint {
  const { target, inputType } = event.nativeEvent as unknown as InputEvent;
  return {
    caret: (target as HTMLInputElement).selectionEnd ?? undefined,
    isForward: inputType === 'deleteContentForward',
  };
}
