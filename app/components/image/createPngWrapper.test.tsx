/*
 * Checks that numeric text becomes points, while 0 and percentages fall back to 75, as a missing
 * height does.
 */
import { render, screen } from '@testing-library/react-native';
import { createPngWrapper } from './createPngWrapper';

const Mark = createPngWrapper(1);

test.each([
  ['40', 40],
  [0, 75],
  ['100%', 75],
])('a width of %p is %p points', (given, width) => {
  render(<Mark width={given} />);
  expect(screen.root).toHaveStyle({ width, height: 75 });
});
