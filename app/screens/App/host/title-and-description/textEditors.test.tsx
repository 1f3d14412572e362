/*
 * Runs both editors of title and description against a simulated server whose listing the tests
 * read and change directly. The helper open picks the generation, sets the matching store flag and
 * can make loads fail; the tests then type, save and compare what the server holds. The shared
 * case checks that no text is cut off or lost, and the others cover clearing, suggestions and
 * Rewrite.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderEditor } from '@testing/renderEditor';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { appStore } from '@/core/stores/appStore';
import { ListingProfileScreen } from './ListingProfileScreen';
import { ManageListingTitleDescription } from './ManageListingTitleDescription';

/**
 * At 67 characters this is over the 42 that ListingProfileScreen usually allows a title. The
 * description has 80 × 32 − 1 = 2559, which is under its 3000.
 */
const TITLE = 'Terrace pool with a view over the whole valley, and a slide for two';
const DESCRIPTION = 'Lemon trees, a hammock and you. '.repeat(80).trim();

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

const EDITORS = {
  first: {
    route: 'ListingProfileScreen',
    Screen: ListingProfileScreen,
    operation: 'getListingDetailsForProfileScreen',
    save: 'Save title and description',
    description: 'Description (optional)',
  },
  second: {
    route: 'ManageListingTitleDescription',
    Screen: ManageListingTitleDescription,
    operation: 'getSavedTitleAndDescription',
    save: 'Save',
    description: 'Description',
  },
} as const;

async function open(
  generation: keyof typeof EDITORS,
  { texts = { title: TITLE, description: DESCRIPTION }, failures = 0 } = {},
) {
  const { route, Screen, operation } = EDITORS[generation];
  // Set before rendering, so the screen comes up with the flag of its own generation.
  appStore.getState().setOnboardingV2(generation === 'second');
  return renderEditor(route, Screen, {
    prepare(listing, { faults }) {
      Object.assign(listing, texts);
      faults.fail({ operation, status: 503, times: failures });
    },
  });
}

test.each(['first', 'second'] as const)(
  'in the %s generation, long texts are whole after a failed load, a refused save and a saved one',
  async (generation) => {
    const { save, description } = EDITORS[generation];
    const { listing, marketplace } = await open(generation, { failures: 5 });
    await screen.findByText('We couldn’t load your title and description.');
    const button = screen.queryByRole('button', { name: save });
    // The save button may be absent or disabled; either keeps texts that never loaded from being
    // sent.
    expect(button === null || button.props.accessibilityState?.disabled).toBe(true);
    // Removes the failures that are left, so that the next attempt gets an answer.
    marketplace.faults.clear();
    await press('Try again');

    const title = await screen.findByLabelText('Title');
    const expectWhole = () => {
      for (const field of [title, screen.getByLabelText(description)])
        expect(field.props.maxLength).toBeGreaterThanOrEqual(field.props.value.length);
    };
    expectWhole();
    fireEvent.changeText(title, TITLE.slice(1));
    fireEvent.changeText(screen.getByLabelText(description), DESCRIPTION.slice(1));
    // The server's texts change while the host has unsaved ones. In ListingProfileScreen the
    // title's limit falls from max(42, 67, 66) = 67 to max(42, 4, 66) = 66, so "0 characters
    // remaining" shows that the new texts have arrived.
    Object.assign(listing, { title: 'Pool', description: 'Water.' });
    await comeToFront();
    await screen.findByText('0 characters remaining');
    expect(title.props.value).toBe(TITLE.slice(1));
    expectWhole();
    // Fails once, so the first save shows the message and the second, with the same texts, goes
    // through.
    marketplace.faults.fail({ operation: 'savePoolInfo', times: 1, message: 'Not on a Sunday.' });
    await press(save);
    await screen.findByText('Not on a Sunday.');
    await press(save);
    await screen.findByText('HostView');
    expect(listing).toMatchObject({ title: TITLE.slice(1), description: DESCRIPTION.slice(1) });
  },
);

test('a description can be cleared', async () => {
  const { listing } = await open('first');
  await act(
    async () => void fireEvent.changeText(await screen.findByLabelText('Description (optional)'), ''),
  );
  await press('Save title and description');
  await screen.findByText('HostView');
  // The empty text has to count as typed; otherwise the stored description would have been sent
  // again.
  expect(listing).toMatchObject({ title: TITLE, description: '' });
});

test('a text that only the assistant has written says so, until the host edits or saves it', async () => {
  const { navigation, listing } = await open('second', { texts: { title: '', description: '' } });
  const notes = () => screen.queryAllByText('Suggested, not saved yet');
  const title = await screen.findByLabelText('Title');
  // Both stored texts are empty, so both fields start with a suggestion. Typing a title takes away
  // its note and leaves that of the description.
  expect(notes()).toHaveLength(2);
  await act(async () => void fireEvent.changeText(title, TITLE));
  expect(notes()).toHaveLength(1);
  await press('Save');
  await screen.findByText('HostView');
  // The host never touched the suggested description, yet it is saved along with the typed title.
  expect(listing.description).toMatch(/^Take a few hours off/);

  await act(async () => navigation.navigate('ManageListingTitleDescription', { listingId: '1' }));
  fireEvent(await screen.findByLabelText('Title'), 'focus');
  await screen.findByRole('button', { name: 'Rewrite' });
  expect(notes()).toEqual([]);
  // Only the title had the focus, so only its text becomes an unsaved suggestion again.
  await press('Rewrite');
  expect(notes()).toHaveLength(1);
});

test('a Rewrite shows another text, also where an earlier one was saved', async () => {
  const { navigation } = await open('second');
  async function rewrite() {
    const title = await screen.findByLabelText('Title');
    const stored = title.props.value;
    fireEvent(title, 'focus');
    await screen.findByRole('button', { name: 'Rewrite' });
    await press('Rewrite');
    expect(title.props.value).not.toBe(stored);
    await press('Save');
    await screen.findByText('HostView');
  }
  await rewrite();
  await act(async () => navigation.navigate('ManageListingTitleDescription', { listingId: '1' }));
  // This time the stored title is itself the result of a Rewrite, and the next one must still
  // differ from it.
  await rewrite();
});

test('over the keyboard, Rewrite changes the field that has the focus', async () => {
  await open('second');
  const title = await screen.findByLabelText('Title');
  const description = screen.getByLabelText('Description');
  await act(async () => {
    fireEvent(description, 'focus');
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } });
  });
  // Save gives way while the keyboard is up, which shows that the emitted event was taken as
  // typing.
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await act(
    async () => void fireEvent.press(screen.getAllByRole('button', { name: 'Rewrite' }).at(-1) ?? title),
  );
  // The title was first in the form and never had the focus, so a Rewrite that ignored the focus
  // would have changed it.
  expect(title.props.value).toBe(TITLE);
  expect(description.props.value).not.toBe(DESCRIPTION);
});
