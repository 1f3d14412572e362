/*
 * Drives the profile editor through the rendered app against a fake marketplace, and checks the
 * requests, the messages, the open routes and the stored user. Each test starts with openEditor
 * and sets its faults before pressing Save. Time is faked, so a test moves the clock itself to
 * tell what happens at once from what comes a second later.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, fireEventAsync, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { isProfileComplete } from '@/domain/account/gate/isProfileComplete';
import { simulator } from '@/platform/simulator';
import { EditPublicInfoContainer } from './EditPublicInfoContainer';

const Stack = createNativeStackNavigator();
const Blank = () => null;
/**
 * The data is the base64 form of six characters, which agrees with the size. Together with the
 * mime type it makes up the data URL expected in the request.
 */
const PHOTO = {
  path: 'file:///me.gif',
  mime: 'image/gif',
  data: btoa('GIF89a'),
  width: 30,
  height: 40,
  size: 6,
};

// These two stay real, so work queued through them runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterAll(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string) => screen.queryByRole('button', { name });
const field = (label: string) => screen.getByLabelText(label);
const user = () => userStore.getState().user;
const routes = () => RootNavigation.openRoutes().map(({ name }) => name);
const alertSaying = (name: string) => screen.queryByRole('alertdialog', { name });

/**
 * Fails when no such button is on screen, so a press also proves that the button is there. The 50
 * ms let the response arrive but stay far below the second that error messages wait.
 */
async function press(name: string) {
  await fireEventAsync.press(screen.getByRole('button', { name }));
  await pass(50);
}

/**
 * The editor is pushed on top of a blank ProfileScreen, which gives it somewhere to return to.
 * IntroScreen is there for the test in which the session ends.
 */
async function openEditor() {
  const { marketplace } = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ProfileScreen" component={Blank} />
      <Stack.Screen name="EditPublicInfo" component={EditPublicInfoContainer} />
      <Stack.Screen name="IntroScreen" component={Blank} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  await act(async () => RootNavigation.navigate('EditPublicInfo'));
  // A function, so each call sees the requests made up to then.
  const sent = () =>
    marketplace.requests
      .filter(({ operationName }) => operationName === 'createProfile')
      .map(({ variables }) => variables?.data);
  return { faults: marketplace.faults, sent };
}

test('sends the words as typed, once for the return key and Save together, and ends with what the server kept', async () => {
  const { sent } = await openEditor();
  // Taken before any edit, as the values that the untouched fields must still have in the request.
  const { img_url, lastname } = user() ?? {};
  fireEvent.changeText(field('FIRST NAME'), ' May ');
  fireEvent.changeText(field('BIO'), 'Swims at dawn.');
  // The store changes while the editor is open. The request must carry the earlier last name, so
  // the draft may not follow the store.
  act(() => userStore.getState().updateUser({ lastname: 'Reloaded' }));

  const save = screen.getByRole('button', { name: 'Save' });
  // Both events share one act, so no render comes between them. A guard that relies on the
  // rendered loading state would let the second save through.
  await act(async () => {
    fireEvent(field('BIO'), 'submitEditing');
    fireEvent.press(save);
  });
  await pass(100);

  expect(sent()).toEqual([
    { firstname: ' May ', lastname, description: 'Swims at dawn.', image_url: img_url, isModify: false },
  ]);
  expect(routes()).toEqual(['ProfileScreen']);
  // The request had spaces around the name and the store has none, so the stored value comes from
  // the answer, not from the draft.
  expect(user()).toMatchObject({ firstname: 'May', lastname, description: 'Swims at dawn.', img_url });
});

// Spaces alone count as blank. With both names blank the first name is the one complained about.
test.each([
  [['FIRST NAME', 'LAST NAME'], 'Please enter first name.'],
  [['LAST NAME'], 'Please enter last name.'],
])('blanks in %j are not sent', async (labels, message) => {
  const { sent } = await openEditor();
  for (const label of labels) fireEvent.changeText(field(label), '  ');
  await press('Save');

  expect(alertSaying(message)).toBeOnTheScreen();
  expect(sent()).toEqual([]);
  await press('OK');
});

test('the sheet outlasts a refused camera, and a chosen photo is saved', async () => {
  const { sent } = await openEditor();
  simulator.set({ cameraPermission: 'denied', pickedMedia: [PHOTO] });
  await press('Edit profile picture');
  await press('New Profile Photo');
  await settleSheets();

  // The refusal shows an alert above the sheet. That "Choose Image" can be pressed afterwards
  // proves that the sheet stayed open.
  await press('Take Photo');
  expect(alertSaying('Enable Camera permissions')).toBeOnTheScreen();
  await press('Cancel');
  await press('Choose Image');
  await settleSheets();
  expect(button('Choose Image')).toBeNull();

  await press('Save');
  expect(sent()).toMatchObject([{ image_url: `data:image/gif;base64,${PHOTO.data}`, isModify: true }]);
  // The photo went out as a data URL, but the store must end up with a web address.
  expect(user()?.img_url).toMatch(/^http/);
});

test('a removed photo is missing to the sign-in gate, also when the reload fails', async () => {
  const { sent, faults } = await openEditor();
  await press('Edit profile picture');
  await press('Remove Profile Photo');
  await press('Edit profile picture');
  expect(button('Remove Profile Photo')).toBeNull();
  await press('Cancel');

  // With the reload failing, the store cannot learn of the removal from a fresh user, yet the gate
  // must still find the photo missing.
  faults.fail({ operation: 'getMe' });
  await press('Save');
  expect(sent()).toMatchObject([{ image_url: '', isModify: true }]);
  expect(isProfileComplete(user(), ['img_url'])).toBe(false);
});

// The first bio is one character over the limit of 2000. It needs no injected fault, unlike the
// second.
test.each([
  ['a refusal', 'x'.repeat(2001), 'Please keep your bio to 2000 characters.'],
  ['a failure', 'Hello', 'The pump is broken.'],
])('%s is told once, a second later, and the edits stay', async (kind, bio, message) => {
  const { faults } = await openEditor();
  if (kind === 'a failure') faults.fail({ operation: 'createProfile', message });
  fireEvent.changeText(field('BIO'), bio);
  await press('Save');
  // Some 50 ms have passed since the press, too few for the message. The next 1000 ms bring it.
  expect(screen.queryByText(message)).toBeNull();

  await pass(1000);
  expect(alertSaying(message)).toBeOnTheScreen();
  await press('OK');
  expect(field('BIO')).toHaveDisplayValue(bio);
  expect(user()?.description).not.toBe(bio);
});

test.each([
  ['Go back', 1],
  ['Save', 0],
])('no alert follows a failure onto the screen that "%s" leads to', async (next, toasts) => {
  const { faults } = await openEditor();
  const message = `Failed before ${next}`;
  // Fails once, so in the "Save" case the second press succeeds and leaves the editor.
  faults.fail({ operation: 'createProfile', message, times: 1 });
  await press('Save');
  await press(next);
  await pass(1000);

  expect(routes()).toEqual(['ProfileScreen']);
  expect(alertSaying(message)).toBeNull();
  // Going back leaves the failure to be told in a text that is no alert. A successful second save
  // makes it obsolete, so nothing is shown.
  expect(screen.queryAllByText(message)).toHaveLength(toasts);
});

test('a dead session ends at once, with one message', async () => {
  const { faults } = await openEditor();
  faults.unauthenticated({ operation: 'createProfile' });
  await press('Save');
  expect(alertSaying('Unauthenticated.')).toBeOnTheScreen();
  expect(user()).toBeNull();
  expect(routes()).toEqual(['IntroScreen']);

  await press('OK');
  // Outlasts the one-second delay of ordinary failures, so a second message for the same error
  // would have appeared by now.
  await pass(1500);
  expect(screen.queryByText(/Session expired|Unauthenticated/)).toBeNull();
});
