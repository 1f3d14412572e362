import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Keyboard, type KeyboardMetrics, type View } from 'react-native';

/** Tells how much of a view the keyboard covers, each time that it has come or gone. */
export function useKeyboardCover(
  view: RefObject<View | null>,
  enabled: boolean,
  onChange: (covered: number) => void,
) {
  const tell = useEffectEvent(onChange);

  useEffect(() => {
    if (!enabled) return;
    const measure = ({ screenY }: KeyboardMetrics) =>
      view.current?.measure((_x, _y, _width, height, _pageX, pageY) => tell(pageY + height - screenY));

    // A keyboard that stays up from the step before does not announce itself again.
    const standing = Keyboard.isVisible() && Keyboard.metrics();
    if (standing) measure(standing);

    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => measure(endCoordinates)),
      Keyboard.addListener('keyboardDidHide', () => tell(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [view, enabled]);
}
