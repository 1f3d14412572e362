/*
 * Types into a numeric setting and checks three things apart: the text in the box, the value kept
 * in the draft, and the message about the bounds. The table covers whole numbers and their limits,
 * before and after the box is left. The last test covers metres that are kept in feet.
 */
import { renderSettings } from '@testing/renderSettings';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useUserStore } from '@/core/stores/userStore';

/**
 * The rules of a case are spread last, so they override the nulls, and a case names only what it
 * needs.
 */
const renderNumber = (rules: { minValue?: number; maxValue?: number; measurement?: string }, value = '12') =>
  renderSettings([
    {
      id: '7',
      displayType: 'NumericInput',
      label: 'Length',
      value,
      displayTypeRules: {
        __typename: 'NumericInputRules',
        minValue: null,
        maxValue: null,
        measurement: null,
        icon: null,
        prefix: null,
        suffix: null,
        ...rules,
      },
    },
  ]);
const box = () => screen.getByLabelText('Length');
const type = (text: string) => fireEvent.changeText(box(), text);

// Too low and too high differ: with 5 to 20, a "1" stays in the box because "12" may follow, while
// "21" is refused and the box still shows "12". The draft holds "12" in both cases.
test.each([
  // What is typed, what the box and the draft then hold, and what is said; last, the box once it is left.
  [{}, '7.', '7', '7', undefined, '7'],
  [{}, '41.0', '41', '41', undefined, '41'],
  [{}, '', '', '', undefined, ''],
  [{ minValue: 5, maxValue: 20 }, '1', '1', '12', 'From 5 to 20', '12'],
  [{ minValue: 5, maxValue: 20 }, '', '', '12', undefined, '12'],
  [{ minValue: 5, maxValue: 20 }, '20', '20', '20', undefined, '20'],
  [{ minValue: 5, maxValue: 20 }, '21', '12', '12', 'From 5 to 20', '12'],
  [{ minValue: 5 }, '4', '4', '12', 'At least 5', '12'],
  [{ maxValue: 20, measurement: 'area' }, '200', '12', '12', 'At most 20 ft', '12'],
])('under %j, typing %p shows %p and keeps %p', async (rules, text, shown, kept, bounds, left) => {
  const { draft } = await renderNumber(rules);
  type(text);
  expect(box()).toHaveDisplayValue(shown);
  expect(draft('7')).toBe(kept);
  // Without a message the query gives null and the chain undefined, which is what the table lists.
  expect(screen.queryByText(/^(From|At)/)?.props.children).toBe(bounds);
  fireEvent(box(), 'blur');
  expect(box()).toHaveDisplayValue(left);
});

test('an Australian host types metres, which are kept in feet', async () => {
  const { draft } = await renderNumber({ minValue: 5, maxValue: 50, measurement: 'size' }, '25');
  // The region changes after rendering, so the box must follow the store: 25 feet are 7.62 metres,
  // shown as 8.
  act(() => useUserStore.getState().updateUser({ country_code: 'AU' }));
  expect(box()).toHaveDisplayValue('8');

  type('1');
  // 5 feet are 1.524 metres, rounded up to 1.6; 50 feet are 15.24, rounded down to 15.2.
  expect(screen.getByText('From 1.6 to 15.2 m')).toBeOnTheScreen();
  expect(draft('7')).toBe('25');
  type('12,5');
  fireEvent(box(), 'blur');
  expect(draft('7')).toBe('41.01');
  // Read back from 41.01 feet, the box would show 12; the typed text stays because it still
  // converts to the draft.
  expect(box()).toHaveDisplayValue('12.5');
});
