import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/** Where the second half of a double tap could still land, a press counts for nothing. A test's press gets through. */
export function takesTouches(element: ReactTestInstance | null): boolean {
  if (!element) return true;
  return StyleSheet.flatten(element.props.style)?.pointerEvents !== 'none' && takesTouches(element.parent);
}
