import { createContext, use } from 'react';
import { Pressable, type PressableProps } from 'react-native';

/** Tells the card that its photo is being pressed, so that it can dim as a whole. */
export const PressWatchContext = createContext<
  Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'unstable_pressDelay'>
>({});

/** For fingers only: keyboards and screen readers reach a card once, by its words. */
export function PhotoPress(props: PressableProps) {
  return (
    <Pressable accessible={false} focusable={false} tabIndex={-1} {...use(PressWatchContext)} {...props} />
  );
}
