import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ScreenScrollHandle } from '@/components';
import type { AccountChange, FieldErrors } from './accountChange';

type Field = keyof AccountChange;

/** Save stays in sight while the form scrolls, so the field at fault may lie far from it. */
export function useErrorScroll() {
  const scrollViewRef = useRef<ScreenScrollHandle>(null);
  const tops = useRef(new Map<Field, number>());

  /** Makes the `onLayout` of the section that holds these fields. */
  const holds =
    (...fields: Field[]) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      for (const field of fields) tops.current.set(field, nativeEvent.layout.y);
    };

  function scrollToError(errors: FieldErrors) {
    const faulty = [...tops.current].filter(([field]) => errors[field]).map(([, top]) => top);
    if (faulty.length > 0) scrollViewRef.current?.scrollToPosition(0, Math.min(...faulty));
  }

  return { scrollViewRef, holds, scrollToError };
}
