/*
 * Checks the tabs through their roles and the underline through its animated style, with fake
 * timers to carry the slide to its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import { InlineTabs } from './InlineTabs';

const items = ['Upcoming', 'Past', 'Canceled'].map((title) => ({ id: title, title }));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

test('offers the other tabs, and leaves the choice to its owner', () => {
  const onSelect = jest.fn();
  render(<InlineTabs items={items} onSelect={onSelect} />);
  fireEvent.press(screen.getByRole('tab', { name: 'Upcoming' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));

  // The press on the selected tab is not reported; the one on 'Past' is, with its item and index.
  expect(onSelect.mock.calls).toEqual([[items[1], 1]]);
  // The owner passed no new `selectedIndex`, so the selection stays where it was.
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Upcoming');
});

test('slides the underline from the first tab to the label of the selected one', () => {
  const inset = horizontalSpacing.midLarge;
  const underline = () => screen.getByTestId('tab-underline').props.style;
  render(<InlineTabs items={items} selectedIndex={2} />);
  // The other two tabs get no layout event and keep the assumed width of 100.
  fireEvent(screen.getByRole('tab', { name: 'Past' }), 'layout', { nativeEvent: { layout: { width: 80 } } });
  expect(underline().left).toBeCloseTo(inset);

  act(() => jest.advanceTimersByTime(250));
  // The third label starts after one tab of 100 and one of 80, plus its own inset.
  expect(underline().left).toBeCloseTo(inset + 100 + 80);
  expect(underline().width).toBeCloseTo(100 - 2 * inset);
});

// One tab has no second point to interpolate to, and with none there is no underline; `count` is
// thus also the number of underlines expected.
test.each([0, 1])('stands with %i tabs', (count) => {
  render(<InlineTabs items={items.slice(0, count)} />);
  expect(screen.queryAllByTestId('tab-underline')).toHaveLength(count);
});
