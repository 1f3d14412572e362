/*
 * Follows one text through the form: added, saved, edited and abandoned, then deleted. After each
 * step it checks the draft or what the box shows, so both the store and the sheet's own state are
 * covered.
 */
import { renderSettings } from '@testing/renderSettings';
import { settleSheets } from '@testing/settleSheets';
import { fireEvent, screen } from '@testing-library/react-native';

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
};
/**
 * Looked up anew on each call, since the sheet may have been closed and opened in between. The
 * placeholder comes from the copy for `v2_add_rules`; the option's own is null.
 */
const box = () => screen.getByPlaceholderText(/^Write a paragraph/);
const type = (text: string) => fireEvent.changeText(box(), text);

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a text is kept when it is saved, and an edit that was abandoned is forgotten', async () => {
  const { draft } = await renderSettings([
    {
      id: '4',
      fieldName: 'v2_add_rules',
      displayType: 'PopupTextArea',
      options: [
        {
          __typename: 'PopupTextareaOptions',
          icon: null,
          popupTitle: null,
          placeholder: null,
          submit: null,
          trigger: 'Add rules',
          triggerIcon: null,
        },
      ],
    },
  ]);

  await press('Add rules');
  type('No glass by the pool. ');
  await press('Save');
  // The trailing space is kept: the text is saved untrimmed.
  expect(draft('4')).toBe('No glass by the pool. ');
  expect(screen.getByText('Additional rules')).toBeOnTheScreen();

  await press('Edit');
  type('No gl');
  await press('Close');
  // Typing changes only the sheet's state, so closing leaves the draft alone.
  expect(draft('4')).toBe('No glass by the pool. ');
  await press('Edit');
  expect(box()).toHaveDisplayValue('No glass by the pool. ');
  await press('Close');

  await press('Delete');
  // Deleting writes an empty text, and the form offers "Add rules" again.
  expect(draft('4')).toBe('');
  await press('Add rules');
  expect(box()).toHaveDisplayValue('');
});
