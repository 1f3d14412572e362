/*
 * Renders the labelled text area and checks its counter line, the text it keeps for itself and the
 * form chosen by `onboardingV2`. One helper supplies the label, and the box is found again by that
 * label. The store flag outlives a single test, so the last test sets it back to false when its
 * checks are done.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appStore } from '@/core/stores/appStore';
import { StaticTextAreaInput, type StaticTextAreaInputProps } from './StaticTextAreaInput';

const box = () => screen.getByLabelText('House rules');
const draw = (props: StaticTextAreaInputProps) =>
  render(<StaticTextAreaInput control={{ label: 'House rules' }} {...props} />);

// 'No glass' has 8 characters: a limit of 9 leaves 1, and a limit of 5 would leave -3, which is
// shown as 0.
test.each<[StaticTextAreaInputProps, string | undefined]>([
  [{ value: 'No glass', rules: { characterLimit: 9 } }, '1 characters remaining'],
  [{ defaultValue: 'No glass', rules: { characterLimit: 5 } }, '0 characters remaining'],
  [{ value: 'No glass', rules: { characterLimit: 9 }, showStaticRemainingChars: true }, 'Up to 9 characters'],
  [{ value: 'No glass', rules: { characterLimit: 9 }, hideRemainingChars: true }, undefined],
  [{ rules: { characterLimit: 9 } }, undefined],
  [{ value: 'No glass', showStaticRemainingChars: true }, undefined],
])('under %j stands %s', (props, line) => {
  draw(props);
  // Without a counter the query gives null, which the optional chain turns into the undefined of
  // the table.
  expect(screen.queryByText(/character/)?.props.children).toBe(line);
});

test('a box that keeps its own text counts what is typed', () => {
  const handleOnChange = jest.fn();
  // An empty `value` counts as none, so the box starts from `defaultValue`.
  draw({ value: '', defaultValue: 'No glass', rules: { characterLimit: 20 }, handleOnChange });
  expect(box()).toHaveDisplayValue('No glass');

  fireEvent.changeText(box(), 'No');
  expect(box()).toHaveDisplayValue('No');
  expect(handleOnChange).toHaveBeenCalledWith('No');
  expect(screen.getByText('18 characters remaining')).toBeOnTheScreen();
});

test('the second generation has the limit without the counter', () => {
  act(() => appStore.setState({ onboardingV2: true }));
  draw({ value: 'No glass', rules: { characterLimit: 9 } });
  expect(box()).toHaveProp('maxLength', 9);
  expect(screen.queryByText(/remaining/)).toBeNull();
  act(() => appStore.setState({ onboardingV2: false }));
});
