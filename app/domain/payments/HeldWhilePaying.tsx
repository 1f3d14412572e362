/*
 * Wraps its children in a view that takes no touches while the payment lock is on. They stay
 * mounted, so their state outlasts the payment.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { outOfReach } from '@/components/frames/outOfReach';
import { usePaymentLock } from './paymentLock';

/** Lets nobody change what is being paid for. */
export function HeldWhilePaying({ children }: { children: ReactNode }) {
  const isPaying = usePaymentLock((state) => state.isPaying);
  return (
    <View {...outOfReach(isPaying)} style={isPaying && { pointerEvents: 'none' }}>
      {children}
    </View>
  );
}
