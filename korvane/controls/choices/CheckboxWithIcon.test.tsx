/*
 * Checks that a row shows its texts and its state, and that a press reports the opposite state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CheckboxWithIcon } from './CheckboxWithIcon';

test.each([
  { checked: true, sublabel: '', text: 'Pets' },
  { checked: false, sublabel: 'Dogs may swim', text: 'PetsDogs may swim' },
])('a row with checked $checked reports the opposite', ({ checked, sublabel, text }) => {
  const onChange = jest.fn();
  render(
    <CheckboxWithIcon
      testID="pets"
      label="Pets"
      sublabel={sublabel}
      icon="dog"
      checked={checked}
      onChange={onChange}
    />,
  );
  expect(screen.getByRole('checkbox', { checked })).toHaveTextContent(text);

  // The box has no handler of its own, so the press must reach the row around it, and be reported
  // just once.
  fireEvent.press(screen.getByTestId('pets-box'));
  expect(onChange.mock.calls).toEqual([[!checked]]);
});
