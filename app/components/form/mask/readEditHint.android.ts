import type { TextInputChangeEvent } from 'react-native';
import type { EditHint } from './EditHint';

export function readEditHint(event: TextInputChangeEvent): EditHint {
  // Sent with every change, though React Native's types leave it out.
  const { selection } = event.nativeEvent as { selection?: { end: number } };
  return { caret: selection?.end };
}
