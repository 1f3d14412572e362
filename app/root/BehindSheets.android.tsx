import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useOpenSheets } from '@/components/sheet/dialog/openSheets';

/** A screen reader would wander from an open sheet into the screen behind it: Android knows no modal views. */
export function BehindSheets({ children }: { children: ReactNode }) {
  const isCovered = useOpenSheets(({ sheets }) => sheets.length > 0);
  return (
    <View collapsable={false} aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
