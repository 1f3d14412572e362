import { useState } from 'react';
import { StatusBar } from 'react-native';

/** As the phone gives it at the first draw, and 0 where it gives none. For what no safe area reaches. */
export function useStatusBarHeight() {
  const [height] = useState(StatusBar.currentHeight ?? 0);
  return height;
}
