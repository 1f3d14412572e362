import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const GUARD_MS = 700;

/**
 * Takes no touch in its first moments. For a button that pays or deletes and appears where another has just
 * been pressed: the second half of a double tap must not reach it.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const [isFresh, setIsFresh] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsFresh(false), GUARD_MS);
    return () => clearTimeout(timer);
  }, []);

  // Not collapsable: Android would otherwise move the children to another parent when the guard ends.
  return (
    <View collapsable={false} style={isFresh && styles.untouchable}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
});
