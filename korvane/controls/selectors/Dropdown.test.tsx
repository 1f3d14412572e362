/*
 * Presses fields by the test IDs that `Dropdown` derives from its own, and records which handlers
 * run and in what order.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Dropdown, type DropdownProps } from './Dropdown';

// A single field ends in `-button`, a pair in `-button-first` and `-button-second`. Disabled and
// read-only pairs are found and pressed too, but must open nothing.
test.each<[Partial<DropdownProps>, string[], string[]]>([
  [{}, ['button'], ['first']],
  [{ variant: 'full' }, ['button-second', 'button-first'], ['second', 'first']],
  [{ variant: 'full', disabled: true }, ['button-first', 'button-second'], []],
  [{ variant: 'full', readonly: true }, ['button-first', 'button-second'], []],
])('with %j, pressing %j opens %j', async (props, fields, expected) => {
  const opened: string[] = [];
  render(
    <Dropdown
      {...props}
      value="9:00 AM"
      onPress={() => opened.push('first')}
      secondOnPress={() => opened.push('second')}
      testID="hours"
    />,
  );
  for (const field of fields) await userEvent.press(screen.getByTestId(`hours-${field}`));
  expect(opened).toEqual(expected);
});
