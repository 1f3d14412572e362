import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A browser's gestures need no root of the library's, which can so stay out of the first script. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1 }}>{children}</View>;
}
