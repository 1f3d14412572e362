import type { ReactNode } from 'react';
import { View } from 'react-native';
import { outOfReach } from '@/components/frames/outOfReach';
import { usePaymentLock } from './paymentLock';

/** What is being paid for stays as it is. */
export function HeldWhilePaying({ children }: { children: ReactNode }) {
  const isPaying = usePaymentLock((state) => state.isPaying);
  return (
    <View {...outOfReach(isPaying)} style={isPaying && { pointerEvents: 'none' }}>
      {children}
    </View>
  );
}
