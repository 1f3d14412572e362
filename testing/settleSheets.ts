import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Lets every bottom sheet finish its move, under fake timers. Nothing is laid out in a test, and a sheet moves
 * only once it knows the height of its room and of its content.
 */
export async function settleSheets() {
  await pass(50);
  const measured = screen.UNSAFE_root.findAll(({ type, props }) => `${type}` === 'View' && props.onLayout);
  for (const view of measured) {
    const height = view.props.pointerEvents === 'box-none' ? 844 : 40;
    fireEvent(view, 'layout', { nativeEvent: { layout: { height } } });
  }
  for (const body of screen.UNSAFE_queryAllByType(ScrollView)) {
    act(() => body.props.onContentSizeChange?.(390, 300));
  }
  for (let frame = 0; frame < 10; frame++) await pass(60);
}
