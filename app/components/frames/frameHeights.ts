import { StyleSheet } from 'react-native';

export const frameHeights = StyleSheet.create({
  fill: { flex: 1 },
  /** As high as its content, until the room runs out. */
  fit: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
});
