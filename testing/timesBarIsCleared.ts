import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

type Element = ReturnType<typeof screen.getByText>;

const GESTURE_BAR = 24;
const BUTTON_BAR = 48;

/**
 * How often the navigation bar's height is left free under a text: with 0 the bar covers it, with 2 there is a gap.
 * `show` draws it, once over each kind of bar, so that fixed paddings cancel out.
 */
export async function timesBarIsCleared(text: string | RegExp, show: () => unknown) {
  async function roomOver(bar: number) {
    const bottom = jest.replaceProperty((initialWindowMetrics as Metrics).insets, 'bottom', bar);
    try {
      await show();
      const room = paddingUnder(screen.getByText(text));
      await screen.unmountAsync();
      return room;
    } finally {
      bottom.restore();
    }
  }
  return ((await roomOver(BUTTON_BAR)) - (await roomOver(GESTURE_BAR))) / (BUTTON_BAR - GESTURE_BAR);
}

function paddingUnder(element: Element | null): number {
  if (!element) return 0;
  const { style, contentContainerStyle } = element.props;
  if (typeof element.type !== 'string') return paddingUnder(element.parent);
  const own = [style, contentContainerStyle].map((each) => StyleSheet.flatten(each)?.paddingBottom ?? 0);
  return own[0] + own[1] + paddingUnder(element.parent);
}
