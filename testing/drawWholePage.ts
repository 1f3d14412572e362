import { act, screen } from '@testing-library/react-native';

/** Nothing is laid out in a test, and a list draws no more than its first rows until it is. The rest comes in a while. */
export async function drawWholePage() {
  const [list] = screen.UNSAFE_root.findAll(({ props }) => props.onContentSizeChange && props.data?.length);
  await act(async () => {
    list?.props.onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 9000 } } });
    list?.props.onContentSizeChange(390, 100);
  });
}
