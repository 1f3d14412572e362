import type { AccessibilityActionEvent } from 'react-native';

const MOVES = [
  { name: 'earlier', label: 'Move towards the front' },
  { name: 'later', label: 'Move towards the end' },
];

/** Lets a photo's button move it by one place, for who can't drag. */
export const getMoveProps = (onMove: (places: 1 | -1) => void): object => ({
  accessibilityActions: MOVES,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    onMove(nativeEvent.actionName === 'earlier' ? -1 : 1),
});
