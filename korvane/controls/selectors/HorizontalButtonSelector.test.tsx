/*
 * Checks that the selector reports values rather than labels, and that the shape of
 * `selectedValue` sets the roles of its options.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { HorizontalButtonSelector } from './HorizontalButtonSelector';

/**
 * Label and value differ in case, so a mix-up of the two would show.
 */
const options = ['Spring', 'Summer', 'Fall'].map((label) => ({ label, value: label.toLowerCase() }));

// Nothing rerenders after the first press, so "summer" is still the checked option for the second.
test('every press is reported, also on the chosen option', async () => {
  const onValueChange = jest.fn();
  render(
    <HorizontalButtonSelector
      options={options}
      selectedValue="summer"
      onValueChange={onValueChange}
      testID="season"
    />,
  );
  await userEvent.press(screen.getByTestId('season-fall'));
  await userEvent.press(screen.getByRole('radio', { checked: true }));
  expect(onValueChange.mock.calls).toEqual([['fall'], ['summer']]);
});

// "Summer" is not in the list, so it must be present but unchecked.
test('a list of values makes it a multiple choice', () => {
  render(<HorizontalButtonSelector options={options} selectedValue={['spring', 'fall']} />);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  expect(screen.getByRole('checkbox', { name: 'Summer' })).not.toBeChecked();
});
