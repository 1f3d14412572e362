import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';

/** The way from a checkout's footer to the section where the card is chosen. */
export function useScrollToPayment() {
  const scrollViewRef = useRef<ScreenScrollHandle>(null);
  const offset = useRef(0);
  return {
    scrollViewRef,
    scrollToPayment: () => scrollViewRef.current?.scrollToPosition(0, offset.current),
    onPaymentLayout({ nativeEvent }: LayoutChangeEvent) {
      offset.current = nativeEvent.layout.y;
    },
  };
}
