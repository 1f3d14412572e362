/*
 * Drives the message list and its editor together, in one native stack that is rendered as the
 * host against a simulated marketplace. A test opens the list, presses and types as a host would,
 * and then checks both what is on the screen and which mutation inputs were sent. Failures are
 * planted in the marketplace before the press that meets them. The editor's text can't be typed
 * here, so it is handed over as the HTML of an input event.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type EventType, messageTemplatesOf } from '../../../../../sandbox/templates/messageTemplates';
import { AddEditAutomatedMessageTemplate } from './AddEditAutomatedMessageTemplate';
import { ManageAutomatedMessagesV2 } from './ManageAutomatedMessagesV2';

const Stack = createNativeStackNavigator();

/**
 * `answers` replaces what the marketplace would say to a query of that name; without it the
 * marketplace's own templates are listed. The list is the first screen, so the editor is reached
 * by pressing, and a successful save has a list to go back to.
 */
async function openMessages(answers = {}) {
  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="List" component={ManageAutomatedMessagesV2} initialParams={{ listingId: '1' }} />
      <Stack.Screen name="AddEditAutomatedMessageTemplate" component={AddEditAutomatedMessageTemplate} />
    </Stack.Navigator>,
    { as: 'host', answers },
  );
  // The introduction has two wordings, and either one shows that the list screen has drawn. A test
  // that needs particular cards still has to wait for them itself.
  await screen.findByText(/^Here's a list|^Write it once/);
  return app;
}

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/** As the host's typing would arrive from the page, which a component test doesn't have. */
const write = async (innerHTML: string) => {
  const [view] = await waitFor(() => screen.UNSAFE_root.findAll(({ type }) => type === ('div' as never)));
  fireEvent(view as never, 'input', { currentTarget: { innerHTML } });
};

/**
 * By default a quick reply: it has no event, is configured and is off. `fields` is spread last, so
 * whatever a test gives wins over these values.
 */
const template = (fields: object) => ({
  __typename: 'ListingMessageTemplate',
  id: null,
  listingId: '1',
  eventName: null,
  messageContent: 'Hi',
  isConfigured: true,
  enabled: false,
  eventDescription: 'Then',
  ...fields,
});

test('cards come by what sends them, then by their age; a text that is off still holds its event', async () => {
  // The index gives these the ids 30, 29 and 28, so the marketplace lists them in the opposite
  // order to the one expected below.
  const others = ['BEFORE_RESERVATION_2H', 'BEFORE_RESERVATION_24H', 'BOOKING_COMPLETION'];
  await openMessages({
    listingMessageTemplates: [
      template({ id: '10', messageTitle: 'Reply 10', title: 'r' }),
      template({ id: '9', messageTitle: 'Reply 9', title: 'r' }),
      ...others.map((eventName, index) =>
        template({ id: `${30 - index}`, eventName, messageTitle: `Event ${30 - index}`, title: 'e' }),
      ),
      template({ id: '40', eventName: 'BOOKING_CONFIRMATION', messageTitle: 'Fixed', title: 'f' }),
    ],
  });
  await screen.findByText('Fixed');
  const titles = screen.getAllByText(/^(Fixed|Event|Reply)/).map(({ props }) => props.children);
  // The highest id, 40, still comes first, because its event is not one that a host can create.
  // Ids are compared as numbers: as strings, "10" would come before "9".
  expect(titles).toEqual(['Fixed', 'Event 28', 'Event 29', 'Event 30', 'Reply 9', 'Reply 10']);
  // Three creatable events and the fixed one have a switch; the two replies have no event to
  // switch.
  expect(screen.getAllByRole('switch')).toHaveLength(4);
  // All three creatable events are configured, though off, so none is left for a new message.
  expect(screen.queryByText('Create message template')).toBeNull();
});

test('correcting a quick reply keeps it from going out by itself, and touches nothing else', async () => {
  const { sent, marketplace } = await openMessages();
  await press('Edit Parking');
  fireEvent.changeText(await screen.findByLabelText('Title'), 'Where to park');
  // Fails the first save alone. The editor has to stay open with the changed title, or the second
  // press would find no Save.
  marketplace.faults.fail({ operation: 'saveListingMessageTemplate', times: 1, message: 'Resting.' });
  await press('Save');
  await screen.findByText('Resting.');
  await press('Save');
  await screen.findByText('Where to park');

  const [first, second] = sent('saveListingMessageTemplate').map(({ variables }) => variables?.input);
  expect(first).toEqual(second);
  // No `eventName` is expected, and `enabled` stays false. The listing's id goes out as a number,
  // although the route holds it as the string "1".
  expect(second).toEqual({
    listingId: 1,
    id: expect.any(String),
    messageTitle: 'Where to park',
    messageContent: expect.stringMatching(/^You can park .* driveway free\.$/),
    enabled: false,
  });
});

test('a new message takes a free event, and needs a text', async () => {
  const { sent } = await openMessages();
  await press('Create message template');
  await screen.findByRole('radio', { name: /^The day before/, checked: true });
  fireEvent.press(screen.getByRole('radio', { name: /^After the visit/ }));
  // An event is chosen, but there is no text yet.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await write('<div>Come back &amp; swim</div><div>soon</div>');
  await press('Save');
  await screen.findByRole('switch', { name: 'After the visit', checked: true });
  // The end of the first block becomes the line break and the one after "soon" is trimmed away,
  // while the escaped ampersand is turned back into a plain one.
  expect(sent('saveListingMessageTemplate').map(({ variables }) => variables?.input)).toEqual([
    {
      listingId: 1,
      eventName: 'BOOKING_COMPLETION',
      messageContent: 'Come back & swim\nsoon',
      enabled: true,
    },
  ]);
});

// In the first case the host presses the event, in the second the editor has checked it unasked.
// Neither may silently move on to another free event.
test.each<[string, RegExp, EventType]>([
  ['chosen', /^After the visit/, 'BOOKING_COMPLETION'],
  ['suggested', /^The day before/, 'BEFORE_RESERVATION_24H'],
])('a %s event that was taken meanwhile is replaced by nobody but the host', async (_, label, event) => {
  const { marketplace, sent } = await openMessages();
  await press('Create message template');
  const radio = await screen.findByRole('radio', { name: label });
  if (event === 'BOOKING_COMPLETION') fireEvent.press(radio);
  await write('Come back soon');
  const own = messageTemplatesOf(marketplace.world);
  // Takes the event in the marketplace's own data, so the app still believes it to be free until
  // it asks again.
  own.push({ ...own[0], id: 4711, listingId: 1, event, title: 'From the website' } as (typeof own)[number]);
  const { answer } = marketplace;
  let reconnect = () => {};
  const connection = new Promise<void>((resolve) => {
    reconnect = resolve;
  });
  // Holds back the answer to every request until `reconnect` is called, so that Save is pressed
  // while the app still has the old list.
  marketplace.answer = (request) => connection.then(() => answer(request));
  await comeToFront();
  await press('Save');
  reconnect();
  await screen.findByText("Please choose when it's sent");
  expect(screen.queryByRole('radio', { name: label })).toBeNull();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  expect(sent('saveListingMessageTemplate')).toEqual([]);
});

test('a switch that the server refuses turns back, and says so', async () => {
  const { marketplace } = await openMessages();
  await press('Set up After the visit');
  await press('Save');
  // Looks the switch up by its state as well, so finding it is already the check: on, on again
  // after the refusal, and finally off.
  const toggle = (checked: boolean) => screen.findByRole('switch', { name: 'After the visit', checked });
  marketplace.faults.fail({ operation: 'updateAutomatedMessageStatus', times: 1, message: 'Resting.' });
  fireEvent.press(await toggle(true));
  await screen.findByText("We couldn't switch this message off.");
  fireEvent.press(await toggle(true));
  await toggle(false);
});
