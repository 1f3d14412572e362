/*
 * Draws the guest panel with mock callbacks and checks which buttons and texts appear for the
 * props given, and that presses reach their own callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { manageGuests } from '../copy/pro-tab/proTabManageGuests';
import { ManageGuest, type ManageGuestProps } from './ManageGuest';

const actions = {
  onMessageGuest: jest.fn(),
  onAddToFavorites: jest.fn(),
  onRemoveFromFavorites: jest.fn(),
  onEditNote: jest.fn(),
  onReportGuest: jest.fn(),
  onBlockUser: jest.fn(),
};
/**
 * The props given come last, so they replace the defaults, and an explicit undefined takes a
 * callback away.
 */
const draw = (props: Partial<ManageGuestProps> = {}) =>
  render(<ManageGuest name="Maya" isFavorite={false} stats={[]} {...actions} {...props} />);

test('each action reports its own press', () => {
  draw({ notes: ' Likes the shade. ' });
  // By default the query trims text and collapses its spaces; the identity normalizer shows that
  // the note is drawn with its spaces kept.
  expect(screen.getByText(' Likes the shade. ', { normalizer: (text) => text })).toBeOnTheScreen();

  const presses = [
    ['Message guest', actions.onMessageGuest],
    ['Add to favorites', actions.onAddToFavorites],
    ['Edit note', actions.onEditNote],
    ['Report guest', actions.onReportGuest],
    ['Block user', actions.onBlockUser],
  ] as const;
  for (const [name, action] of presses) {
    // Checked just before each press, so an earlier button that also set off this action would
    // fail here.
    expect(action).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('button', { name }));
    expect(action.mock.calls).toEqual([[]]);
  }

  screen.rerender(<ManageGuest name="Maya" stats={[]} {...actions} isFavorite />);
  fireEvent.press(screen.getByRole('button', { name: 'Favorited guest' }));
  expect(actions.onRemoveFromFavorites).toHaveBeenCalledTimes(1);
});

test('a new guest has no note to edit, nothing to read, and cannot be reported without a callback', () => {
  draw({ notes: '  ', reviews: [], onReportGuest: undefined });
  expect(screen.queryByRole('button', { name: 'Report guest' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Add a private note' })).toBeOnTheScreen();
  expect(screen.queryByText('Recent reviews')).toBeNull();
});

test.each([undefined, '', { uri: '' }])(
  'a guest with the photo %j is a piece of fruit',
  (userProfileImage) => {
    draw({ userProfileImage });
    // The test doesn't fix which emoji is picked, so one from the list will do. The disc is hidden
    // from screen readers, hence the option to include hidden elements.
    const fruit = new RegExp(manageGuests.imageReplacementEmojis.join('|'));
    expect(screen.getByText(fruit, { includeHiddenElements: true })).toBeOnTheScreen();
  },
);
