import { Pressable, type PressableProps } from 'react-native';

/** For fingers only: keyboards and screen readers reach a card once, by its words. */
export function PhotoPress(props: PressableProps) {
  return <Pressable accessible={false} focusable={false} tabIndex={-1} {...props} />;
}
