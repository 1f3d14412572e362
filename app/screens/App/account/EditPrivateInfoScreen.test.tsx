/*
 * Fills in and saves the account form inside a small navigation stack, then checks the requests
 * sent, the stores, the sandbox's user record and the open routes. The stack has a blank profile
 * screen below the form and a blank deletion screen to go on to, so leaving the form can be
 * observed. Faults are set before Save is pressed and decide whether the answer is delayed,
 * refused, lost or held back.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { connectionStore } from '@/core/graphql/connectionStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useAuthStore } from '@/core/session/authStore';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { demoUser } from '../../../../sandbox/data/lookups';
import { EditPrivateInfoScreen } from './EditPrivateInfoScreen';

const Stack = createNativeStackNavigator();
const Blank = () => null;

/**
 * Opens the form on top of the profile screen, so that a successful save has a screen to go back
 * to. Event watching starts last, which keeps events of the opening out of the counts.
 */
async function openAccount(options?: SandboxOptions) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Profile" component={Blank} />
      <Stack.Screen name="EditPrivateInfoScreen" component={EditPrivateInfoScreen} />
      <Stack.Screen name="DeleteAccountScreen" component={Blank} />
    </Stack.Navigator>,
    { as: 'guest', ...options },
  );
  await act(async () => RootNavigation.navigate('EditPrivateInfoScreen'));
  // A function, not a list, so that each call reads the requests made up to then. It gives the
  // variables of the `updateProfile` calls in the order they were sent.
  const sent = () =>
    app.marketplace.requests
      .filter(({ operationName }) => operationName === 'updateProfile')
      .map(({ variables }) => variables);
  return { ...app, sent, events: watchEvents() };
}

/**
 * Inputs are found by placeholder: 'New password' becomes 'Enter new password', while the email
 * placeholder is a sample address and is matched by its @ sign.
 */
const field = (label: string) =>
  screen.getByPlaceholderText(label === 'Email' ? /@/ : `Enter ${label.toLowerCase()}`);
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);
const saveButton = () => screen.getByRole('button', { name: 'Save' });
const press = (name: string | RegExp) => fireEventAsync.press(screen.getByRole('button', { name }));
const topRoute = () => RootNavigation.openRoutes().at(-1)?.name;

test('saves all edits in one request, also on a double press, and goes back', async () => {
  const { sent, events, marketplace } = await openAccount();
  act(() => userStore.getState().updateUser({ date_birthday: '1990-04-02' }));
  // A draft of the profile form with an older birthday. After the save its birthday must be gone
  // and its description kept.
  useAuthStore.getState().typeProfile({ description: 'Swims.', date_birthday: '1991-05-03' });
  expect(screen.getByText('(213) 555-0101')).toBeOnTheScreen();

  // The space at the end must not reach the request, which is compared with the trimmed address
  // below.
  type('Email', 'may@pool.test ');
  await press('Birthday 04/02/1990');
  // The picker opens on 1990, and the latest year it may offer is 18 years back. Counting from
  // today's year keeps the check from going stale.
  const yearsAgo = (years: number) => screen.queryByText(`${new Date().getFullYear() - years}`);
  expect(yearsAgo(18)).toBeOnTheScreen();
  expect(yearsAgo(17)).toBeNull();
  // Confirmed without moving the picker, so the same day counts as an edit: `dob` is sent, and the
  // event names equal days for from and to.
  await press('Confirm');
  type('Current password', 'sunny-afternoon');
  type('New password', 'splash-42');
  // Holds the answer back long enough for the unread flag to be set while the request is under
  // way.
  marketplace.faults.delay({ operation: 'updateProfile', ms: 30 });
  const save = saveButton();
  // Both presses fall into one `act`, so no render comes between them. The second one meets a
  // button that does not look busy yet, and still only one request may go out.
  await act(async () => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  act(() => appStore.getState().setHasUnreadMessages(true));

  expect(await screen.findByText('Profile updated')).toBeOnTheScreen();
  expect(sent()).toMatchObject([{ email: 'may@pool.test', dob: '1990-04-02' }]);
  expect(userStore.getState().user?.email).toBe('may@pool.test');
  // Heard since the question, whose answer tells of the whole record.
  expect(appStore.getState().hasUnreadMessages).toBe(true);
  expect(topRoute()).toBe('Profile');
  // Else the profile form would bring the older birthday back.
  expect(useAuthStore.getState().typedProfile).toEqual({ description: 'Swims.' });
  // One event for the double press. The password appears in it as a changed field, without its old
  // or new text.
  expect(events.mock.calls).toEqual([
    [
      'userSubmittedAccountChange',
      {
        birthdayFrom: '1990-04-02',
        birthdayTo: '1990-04-02',
        changedFields: ['birthday', 'email', 'password'],
        emailFrom: 'maya@lagunex.test',
        emailTo: 'may@pool.test',
      },
    ],
  ]);
});

test('an emptied address or the current password alone is nothing to save', async () => {
  const { sent } = await openAccount();
  type('Email', '');
  type('Current password', 'sunny-afternoon');
  // The address was emptied and a current password alone changes nothing, so there is no edit to
  // send.
  expect(saveButton()).toBeDisabled();

  type('New password', 'splash-42');
  await press('Save');

  await screen.findByText('Profile updated');
  // The emptied address is left out of the request instead of being sent as an empty string.
  expect(Object.keys(sent()[0] ?? {}).sort()).toEqual(['current_password', 'new_password']);
});

test('only an account without a password gets one by naming no current one', async () => {
  const { marketplace } = await openAccount();
  // The sandbox's own record, so changing it changes what the next save is checked against.
  const user = demoUser(marketplace.world, 'guest');
  type('New password', 'splash-42');
  await press('Save');
  await screen.findByText('Please enter your current password.');

  // As after a sign-up by phone.
  user.password = '';
  await press('Save');
  await screen.findByText('Profile updated');
  expect(user.password).toBe('splash-42');
});

// Each row breaks a rule: an incomplete address, then passwords that are too short, lack a number,
// or lack a special character. The empty address in the last three is no edit, which leaves the
// password to blame.
test.each([
  ['maya@', 'splash-42', 'Please provide a valid email.'],
  ['', 'abc', /needs at least 6 characters/],
  ['', 'abcdef', /needs a number/],
  ['', 'abcde1', /needs a special character/],
])('%j with %j is not sent: %s', async (email, password, message) => {
  const { sent, events } = await openAccount();
  type('Email', email);
  type('Current password', 'anything');
  type('New password', password);
  await press('Save');

  expect(screen.getByRole('alert')).toHaveTextContent(message);
  expect(sent()).toEqual([]);
  expect(events).not.toHaveBeenCalled();
});

test("shows the server's refusals under their fields until the next edit", async () => {
  await openAccount();
  // The address belongs to another account and the current password is wrong, so one answer
  // refuses two fields.
  type('Email', 'daniel@lagunex.test');
  type('Current password', 'wrong');
  type('New password', 'splash-42');
  await press('Save');

  await screen.findByText('This email is associated with another account.');
  expect(field('Current password').props.accessibilityHint).toBe('The current password is incorrect.');

  // Editing one field clears the messages of both, the email's included.
  type('New password', 'splash-421');
  expect(screen.queryAllByRole('alert')).toEqual([]);
});

// Error texts that name no usable field: plain text, JSON that is null, a value that is no list, a
// list without text, and a field the form does not have. All must end in the general message.
test.each(['Something broke.', 'null', '{"email":"no list"}', '{"email":[{}]}', '{"bio":["Too long"]}'])(
  'says that nothing was saved when the error text is %s',
  async (message) => {
    const { marketplace } = await openAccount();
    marketplace.faults.fail({ operation: 'updateProfile', message, times: 1 });
    type('Email', 'may@pool.test');
    await press('Save');

    await screen.findByText("We couldn't save your changes. Please try again.");
    // Save is busy until the failure is handled, and a press before that could be dropped.
    await waitFor(() => expect(saveButton()).toBeEnabled());
    await press('Save');
    await screen.findByText('Profile updated');
  },
);

// The columns are the case, the fault, how many requests it hits and how many presses are needed.
// One fault is recovered within the first press; two leave the outcome open until the second.
test.each<[string, 'lose' | 'cut', number, number]>([
  ['is lost', 'lose', 1, 1],
  ['and the look after it are lost', 'lose', 2, 2],
  ['never came, since nothing was done', 'cut', 1, 1],
  ['never came, twice', 'cut', 2, 2],
])('a new password whose answer %s is told as saved, and holds', async (_case, fault, times, presses) => {
  const { marketplace } = await openAccount();
  marketplace.faults[fault]({ operation: 'updateProfile', times });
  type('Current password', 'sunny-afternoon');
  type('New password', 'splash-42');
  await press('Save');
  if (presses > 1) {
    await screen.findByText(/cannot tell yet whether your changes are saved/);
    await press('Save');
  }

  await screen.findByText('Profile updated');
  // The message alone could be wrong, so the stored password is compared as well.
  expect(demoUser(marketplace.world, 'guest').password).toBe('splash-42');
});

test('leaves a lost connection to the banner', async () => {
  const { fetch } = await openAccount();
  // Every request from here on fails at the network level, unlike the faults above, which hit a
  // single operation.
  fetch.mockRejectedValue(new Error('down'));
  type('Email', 'may@pool.test');
  await press('Save');

  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
  expect(saveButton()).toBeEnabled();
});

test('a late answer closes the form, and not the screen that the person went on to', async () => {
  const { marketplace } = await openAccount();
  // The answer is held until the faults are cleared, by which time the deletion screen is on top.
  marketplace.faults.stall({ operation: 'updateProfile' });
  type('Email', 'may@pool.test');
  fireEvent.press(saveButton());
  await press('Delete account');
  marketplace.faults.clear();

  await screen.findByText('Profile updated');
  // The form is gone from beneath the deletion screen. Simply going back would have closed the
  // deletion screen instead.
  expect(RootNavigation.openRoutes().map(({ name }) => name)).toEqual(['Profile', 'DeleteAccountScreen']);
});

test('Save is hidden while typing, and returns when the last field is left', async () => {
  await openAccount();
  fireEvent(field('Current password'), 'focus');
  // The next input reports its focus before the former one reports its blur, so that late blur
  // must not bring Save back.
  fireEvent(field('New password'), 'focus');
  fireEvent(field('Current password'), 'blur');
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();

  fireEvent(field('New password'), 'blur');
  expect(saveButton()).toBeOnTheScreen();
});
