import { Text, type TextProps } from 'korvane';
import type { ReactNode } from 'react';

/** Sets words as a text of the given look, and leaves an element as it is. Nothing for an empty text. */
export function TextOrElement({ children, ...look }: TextProps): ReactNode {
  if (typeof children !== 'string') return children;
  return children ? <Text {...look}>{children}</Text> : null;
}
