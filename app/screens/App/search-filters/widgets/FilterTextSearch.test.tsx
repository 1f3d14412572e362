/*
 * Checks when typed words turn into terms. The field is rendered with its own set of pending
 * calls, so a test can flush or cancel them as the screen would. `value` stays the same after a
 * report, since the callback is only a mock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createPendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { FilterTextSearch } from './FilterTextSearch';

const phrases: SearchFilter = {
  id: 7,
  filter_key: 'phrases',
  type: 'KEYWORD_PILLS',
  label: 'Keywords',
  choices: [],
};

function setUp() {
  const onValueUpdated = jest.fn();
  const pending = createPendingCalls();
  render(
    <PendingCallsContext value={pending}>
      <FilterTextSearch filter={phrases} value={['Grill', 'slide']} onValueUpdated={onValueUpdated} />
    </PendingCallsContext>,
  );
  const field = screen.getByLabelText('Keywords');
  return { onValueUpdated, pending, field, type: (text: string) => fireEvent.changeText(field, text) };
}

// Each way to finish is a function of the view, so both run through the same test body.
test.each([
  ['the guest leaves the field', ({ field }: ReturnType<typeof setUp>) => fireEvent(field, 'blur')],
  ["the screen's button is pressed", ({ pending }: ReturnType<typeof setUp>) => act(() => pending.flush())],
])('a typed word becomes a term, once, when %s', (_, finish) => {
  const view = setUp();
  view.type('fire pit');
  finish(view);
  // Both ways of finishing run again after the first. The field is empty by then, so neither may
  // report a second time.
  act(() => view.pending.flush());
  fireEvent(view.field, 'blur');
  expect(view.onValueUpdated.mock.calls).toEqual([[['Grill', 'slide', 'fire pit']]]);
  expect(view.field).toHaveDisplayValue('');
});

test('a word that is there already, or was cancelled, reports nothing', () => {
  const { type, field, pending, onValueUpdated } = setUp();
  // It differs from the term `Grill` only in its letter case and so counts as a repeat.
  type('grill');
  fireEvent(field, 'blur');
  type('hammock');
  // Cancelling empties the field, so the blur that follows has nothing to hand over.
  act(() => pending.cancel());
  fireEvent(field, 'blur');
  expect(onValueUpdated).not.toHaveBeenCalled();
  expect(field).toHaveDisplayValue('');
});

test('a pressed term goes', () => {
  const { onValueUpdated } = setUp();
  fireEvent.press(screen.getByRole('button', { name: 'Remove Grill' }));
  expect(onValueUpdated).toHaveBeenCalledWith(['slide']);
});
