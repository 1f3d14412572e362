/*
 * Renders the guests filter under a small stateful parent and checks the records it reports when
 * someone presses, types or switches mode. The parent hands each report back as the next value, so
 * one test can chain several actions and read the whole sequence from the mock. Expected records
 * are spread from the initial one, so a field that changes by accident fails the test too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { GuestsFilter, type GuestsFilterProps } from './GuestsFilter';
import { DEFAULT_GUESTS_FILTER_VALUE, type GuestsFilterValue } from './guestsFilterValue';

/**
 * The filter keeps no value of its own. Without this state a pressed mode would never arrive back
 * as a prop, and the second step of a chained test would start from the old record.
 */
function Owner({ value: initial, onChange }: GuestsFilterProps) {
  const [value, setValue] = useState(initial);
  const change = (next: GuestsFilterValue) => {
    onChange(next);
    setValue(next);
  };
  return <GuestsFilter value={value} onChange={change} testID="guests" />;
}

function show(fields: Partial<GuestsFilterValue>) {
  // Frozen, so that code writing into the record it was given throws instead of quietly changing
  // what the test compares against.
  const initial = Object.freeze({ ...DEFAULT_GUESTS_FILTER_VALUE, ...fields });
  const onChange = jest.fn();
  render(<Owner value={initial} onChange={onChange} />);
  return { initial, onChange };
}

const counts = ([adults, children, infants, pets]: number[]) => ({ adults, children, infants, pets });
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

// With 2, 2, 1, 1 and a total of 3, the surplus of 3 takes the pet, then the infant, then one
// child. With 3, 2, 0, 1 and a total of 1, everyone goes but one adult, the lowest count allowed.
test.each([
  [20, [2, 1, 0, 0], [19, 1, 0, 0]],
  [5, [2, 2, 1, 1], [2, 2, 1, 0]],
  [4, [2, 2, 1, 1], [2, 2, 0, 0]],
  [3, [2, 2, 1, 1], [2, 1, 0, 0]],
  [1, [3, 2, 0, 1], [1, 0, 0, 0]],
])('a total of %i turns the counts %j into %j', (totalGuests, before, after) => {
  const { initial, onChange } = show({ mode: 'more', totalGuests, mustAllowPets: true, ...counts(before) });
  choose('15 or less');
  expect(onChange.mock.calls).toEqual([[{ ...initial, mode: 'less', ...counts(after) }]]);
});

test('"Over 15" adds the counts up, and the chosen mode reports nothing', () => {
  const { initial, onChange } = show(counts([4, 3, 2, 1]));
  choose('15 or less');
  choose('Over 15');
  expect(onChange.mock.calls).toEqual([[{ ...initial, mode: 'more', totalGuests: 10 }]]);
});

// 990 and 8 make 998, so children may rise from 8 to 9 and no further. At 999 each type's maximum
// equals its present count, which disables every plus button, not just the one pressed.
test('the counts share a limit of 999, and leave the total alone', () => {
  const { initial, onChange } = show(counts([990, 8, 0, 0]));
  fireEvent.press(screen.getByTestId('guests-children-increment'));
  expect(onChange).toHaveBeenLastCalledWith({ ...initial, children: 9 });
  for (const type of ['adults', 'children', 'infants', 'pets']) {
    expect(screen.getByTestId(`guests-${type}-increment`)).toBeDisabled();
  }
});

test.each([
  ['less', 'adults', { adults: 1 }],
  ['less', 'pets', { pets: 0 }],
  ['more', 'total-guests', { totalGuests: 1 }],
] as const)('in "%s", a 0 typed for %s gives %j', (mode, row, expected) => {
  const { initial, onChange } = show({ mode, adults: 3, pets: 2, totalGuests: 5 });
  fireEvent.changeText(screen.getByTestId(`guests-${row}-input`), '0');
  fireEvent(screen.getByTestId(`guests-${row}-input`), 'blur');
  expect(onChange).toHaveBeenLastCalledWith({ ...initial, ...expected });
});

// An equal record may still be reported, so the check is on its contents and not on silence.
test.each([
  ['less', 'adults'],
  ['more', 'total-guests'],
] as const)('in "%s", letters or nothing typed for %s change nothing', (mode, row) => {
  const { initial, onChange } = show({ mode, adults: 3, totalGuests: 5 });
  const box = screen.getByTestId(`guests-${row}-input`);
  for (const text of ['', 'many']) {
    fireEvent.changeText(box, text);
    fireEvent(box, 'blur');
    expect(onChange).toHaveBeenLastCalledWith(initial);
  }
});

test('a large party types a total beyond the slider, and says what it must be allowed', () => {
  const { initial, onChange } = show({ mode: 'more' });
  expect(screen.getByText('Max 999 guests')).toBeVisible();
  fireEvent.changeText(screen.getByTestId('guests-total-guests-input'), '5000');
  fireEvent(screen.getByTestId('guests-total-guests-input'), 'blur');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Must allow children' }));
  expect(onChange).toHaveBeenLastCalledWith({ ...initial, totalGuests: 999, mustAllowChildren: true });
});

// In the first row the switch makes the total 1 + 2 = 3, then the late 12 adults make it 14. In
// the second the late total of 12 meets counts that add up to 3, and the 9 newcomers bring the
// adults from 1 to 10.
test.each([
  ['less', 'adults', 'Over 15', { mode: 'more', adults: 12, totalGuests: 14 }],
  ['more', 'total-guests', '15 or less', { mode: 'less', adults: 10, totalGuests: 12 }],
] as const)('a number still being typed in "%s" survives a change of mode', (mode, row, other, expected) => {
  const { initial, onChange } = show({ mode, children: 2, totalGuests: 3 });
  const box = screen.getByTestId(`guests-${row}-input`);
  fireEvent.changeText(box, '12');
  // Plays the blur that letting go of the keyboard causes, at the moment the filter asks for it.
  // The box is found before the switch, since its panel is no longer the one shown afterwards.
  jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => box.props.onBlur());
  choose(other);
  expect(onChange).toHaveBeenLastCalledWith({ ...initial, ...expected });
});
