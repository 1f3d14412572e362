/*
 * Drives the whole editor against a simulated marketplace and phone. Each test prepares a listing
 * before the first render, works the screen through its visible labels, and then checks the stored
 * listing, the route or the tracked events. The small helpers at the top query afresh on each
 * call, so they see the current render.
 */
import { renderEditor } from '@testing/renderEditor';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { listingById } from '../../../../../sandbox/data/lookups';
import { GreetingAndAccess } from './GreetingAndAccess';

const button = (name: string) => screen.getByRole('button', { name });
const radio = (name: string) => screen.getByRole('radio', { name });
const instructions = () => screen.getByLabelText('Access instructions');
/**
 * The async act lets promise work started by the press settle before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(button(name)));

/**
 * The path is part of the encoded data, so two photos with different paths differ in content and
 * the same path gives the same content.
 */
const photo = (path: string) => ({
  path,
  data: Buffer.from(`\xff\xd8\xff${path}`, 'latin1').toString('base64'),
  width: 4000,
  height: 3000,
  mime: 'image/jpeg',
  size: 5_000_000,
});

/**
 * The picked media must be set before the gallery opens, as the last press is what fetches them.
 */
async function pickPhotos(...pickedMedia: ReturnType<typeof photo>[]) {
  simulator.set({ pickedMedia });
  await press('+ Add photos');
  await settleSheets();
  await press('Upload from gallery');
}

// Timers are faked, but microtasks and nextTick stay real, so promises can still settle without
// the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('saves the way in once it is whole, and tells nobody else of the door code', async () => {
  const track = watchEvents();
  const { listing, marketplace, routeName } = await renderEditor('GreetingAndAccess', GreetingAndAccess, {
    prepare({ arrival, rules }, { faults }) {
      Object.assign(arrival, { greeting: 'WillNotGreet', photos: arrival.photos.slice(0, 1) });
      rules.securityCameras = true;
      // Fails once, so the first load shows the error and "Try again" gets the listing.
      faults.fail({ operation: 'getListingDetailsForAccessScreen', times: 1 });
    },
  });
  const [kept] = listing.arrival.photos;
  await screen.findByText("We couldn't load your access instructions.");
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await press('Try again');

  await screen.findByText('Required');
  expect(radio('I have security cameras')).toBeChecked();
  // Spaces alone count as no instructions. One photo is already stored, so the text is what keeps
  // Save disabled here.
  fireEvent.changeText(instructions(), '  ');
  expect(button('Save')).toBeDisabled();
  fireEvent.changeText(instructions(), 'The gate opens with 7351.');
  // Stored as true and switched off here, so the save below must carry an explicit false.
  fireEvent.press(radio("I don't have security cameras"));

  const [gate, steps] = [photo('gate'), photo('steps')];
  // One stored photo and three picked ones make 4. The gate was picked twice, and removing photo 2
  // is expected to take both copies, leaving the stored photo and the steps.
  await pickPhotos(gate, steps, gate);
  await screen.findByLabelText('Photo 4 of 4');
  await press('Remove photo 2');
  await screen.findByLabelText('Photo 2 of 2');

  marketplace.faults.fail({
    operation: 'saveListingAccessInstruction',
    times: 1,
    message: 'Not on a Sunday.',
  });
  await press('Save');
  await screen.findByText('Not on a Sunday.');
  // After a refusal the host stays on the editor with the text intact, and no event has been
  // tracked.
  expect(instructions()).toHaveProp('value', 'The gate opens with 7351.');
  expect(track).not.toHaveBeenCalled();

  await press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing).toMatchObject({
    arrival: { greeting: 'WillNotGreet', instructions: 'The gate opens with 7351.', photos: [kept, {}] },
    rules: { securityCameras: false },
  });
  expect(track.mock.calls).toMatchObject([
    ['hostSpaceDetailsAccess', { listingId: '1', photosAttached: { arePhotosAttached: true, numPhotos: 2 } }],
    ['hostBookingHostPrivacy', { hostHasSecurityCameras: false, hostHomeOptionSelected: 'WillNotGreet' }],
  ]);
  // The stored instructions contain the code, but neither analytics nor monitoring may.
  expect(JSON.stringify([track.mock.calls, simulator.calls('monitoring')])).not.toContain('7351');
});

test('who greets the guests need not explain the way, and may take the photos away', async () => {
  const { listing, routeName } = await renderEditor('GreetingAndAccess', GreetingAndAccess, {
    prepare({ arrival }) {
      arrival.photos = arrival.photos.slice(0, 1);
    },
  });
  await screen.findByText('Required');
  await press('Remove photo 1');
  // Without photos Save is disabled for a host who may be away; choosing to greet lifts both
  // requirements at once.
  expect(button('Save')).toBeDisabled();
  fireEvent.press(radio('Yes, I will greet guest'));
  expect(screen.queryByText('Required')).toBeNull();
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing.arrival).toMatchObject({ greeting: 'WillGreet', photos: [] });
});

test('a link to another listing brings its own way in, and not what was written for the first', async () => {
  const { marketplace, navigation } = await renderEditor('GreetingAndAccess', GreetingAndAccess, {
    prepare: ({ arrival }) => Object.assign(arrival, { greeting: 'WillNotGreet' }),
  });
  // The second listing gets its own text before the link is followed, so finding that text proves
  // the first listing's edits were not carried over.
  const { arrival } = listingById(marketplace.world, 2);
  Object.assign(arrival, { greeting: 'WillNotGreet', instructions: 'Through the orchard.' });
  await screen.findByText('Required');
  fireEvent.changeText(instructions(), 'The gate opens with 7351.');
  await act(async () => navigation.setParams({ listingId: '2' }));
  await screen.findByDisplayValue('Through the orchard.');
});

test('a host who has never said whether they greet guests sees that the choice is only suggested', async () => {
  await renderEditor('GreetingAndAccess', GreetingAndAccess, {
    prepare: ({ arrival }) => Object.assign(arrival, { greeting: undefined }),
  });
  await screen.findByText('Suggested, not saved yet');
  // An explicit choice removes the hint at once, before anything is saved.
  fireEvent.press(radio('I may greet guests'));
  expect(screen.queryByText('Suggested, not saved yet')).toBeNull();
});

test("another host's listing can't be edited", async () => {
  await renderEditor('GreetingAndAccess', GreetingAndAccess, { params: { listingId: '5' } });
  // The failed load leaves no listing to edit, hence the same error as for a broken request and no
  // Save button.
  await screen.findByText("We couldn't load your access instructions.");
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
});
