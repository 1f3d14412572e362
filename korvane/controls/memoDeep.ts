import { type FunctionComponent, isValidElement, memo } from 'react';

// Styles and labels are shallow. Anything deeper, a cycle too, counts as changed: that only costs a drawing.
const MAX_DEPTH = 10;

function isRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  // Two empty refs look alike, and each must still be filled.
  return Object.getPrototypeOf(value) === Object.prototype && !('current' in value);
}

function isSame(a: unknown, b: unknown, depth = 0): boolean {
  if (Object.is(a, b)) return true;
  if (depth === MAX_DEPTH) return false;

  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => isSame(item, b[index], depth + 1));
  }
  // An element's other fields lead into React's whole tree.
  if (isValidElement(a) && isValidElement(b)) {
    return a.type === b.type && a.key === b.key && isSame(a.props, b.props, depth + 1);
  }
  if (!isRecord(a) || !isRecord(b)) return false;

  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => key in b && isSame(a[key], b[key], depth + 1))
  );
}

/** `memo` that compares records, lists and elements by content; callbacks, refs and instances by identity. */
export function memoDeep<Props extends object>(Component: FunctionComponent<Props>) {
  return memo(Component, (before, after) => isSame(before, after));
}
