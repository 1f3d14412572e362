/*
 * Covers one hook and two components, each rendered on its own and then rendered again with other
 * props to see what changes.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ErrorComponent } from '@/components/banners/ErrorComponent';
import { LockTooltip } from '@/components/popover/LockTooltip';
import { usePrevious } from './usePrevious';

// The repeated 2 matters: the draw after it gives 2, and so does the repeated draw itself, where a
// hook that kept the last different value would still give 1.
it('usePrevious gives the value of the draw before, changed or not', () => {
  const { result, rerender } = renderHook((value: number) => usePrevious(value), { initialProps: 1 });
  const seen = [result.current];
  for (const value of [2, 2, 3]) {
    rerender(value);
    seen.push(result.current);
  }
  expect(seen).toEqual([undefined, 1, 2, 2]);
});

it('LockTooltip shows its message only while visible', () => {
  // A message alone is not enough, since `visible` is left out here.
  render(<LockTooltip message="Locked" />);
  expect(screen.queryByText('Locked')).toBeNull();

  screen.rerender(<LockTooltip visible message="Locked" />);
  expect(screen.getByText('Locked')).toBeOnTheScreen();
});

it('ErrorComponent reports its cross, and `hide` takes only the cross away', () => {
  const onClick = jest.fn();
  render(<ErrorComponent errorText="Declined" onClick={onClick} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClick).toHaveBeenCalledTimes(1);

  // The handler is still passed, so it is `hide` that removes the button.
  screen.rerender(<ErrorComponent hide errorText="Declined" onClick={onClick} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('alert')).toHaveTextContent('Declined');
});
