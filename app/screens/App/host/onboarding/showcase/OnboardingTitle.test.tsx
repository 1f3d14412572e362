/*
 * Runs the title step against a sandbox server: what the field shows, what is sent, and where each
 * button leads. Each test starts with open, which makes a draft with the given title and goes to
 * the step. Faults are then set to refuse, stall or fail single operations, and sent tells which
 * requests went out.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pressBackButton } from '@/platform/backButton';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { OnboardingTitle } from './OnboardingTitle';

/** The demo host has a draft, and stands on the step of its title. */
async function open(title = '') {
  const draft: Partial<Listing> = { type: 'home', title, onboardingPercent: 50 };
  const app = await renderListingSteps({ Onboarding_Title: OnboardingTitle }, { draft, onboardingV2: false });
  await app.goTo('HostView', 'Onboarding_Title');
  return app;
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * Waits for the field, which is not there until the title has loaded.
 */
const field = () => screen.findByLabelText('Title');
const write = async (text: string) => fireEvent.changeText(await field(), text);

test('a title outlives a refusal and a way out of the step, and is sent as it was typed', async () => {
  const track = watchEvents();
  const { marketplace, sent, goTo, listing } = await open('Old barn');
  expect((await field()).props.value).toBe('Old barn');
  // “Old barn” has 8 characters, so the limit is 100.
  expect(screen.getByText('92 characters remaining')).toBeOnTheScreen();

  // The spaces at both ends would reveal any trimming: the field and the request must both hold
  // them unchanged.
  const title = ' Where the lemons grow ';
  await write(title);
  marketplace.faults.fail({ operation: 'savePoolInfo', times: 1, message: 'Not on a Sunday.' });
  await press('Yep, continue!');
  await screen.findByText('Not on a Sunday.');
  expect(track).not.toHaveBeenCalledWith('hostPoolProfileAdded', expect.anything());
  // The server still has “Old barn” at this point, so the text found on the way back can only have
  // been kept by the app.
  await act(async () => void pressBackButton());
  await screen.findByText('HostView');

  await goTo('HostView', 'Onboarding_Title');
  expect((await field()).props.value).toBe(title);
  await press('Yep, continue!');
  await screen.findByText('Onboarding_Photos');
  // The refused save may be among the requests too, so the last one is read.
  expect(sent('savePoolInfo').at(-1)?.variables).toEqual({ data: { pool_id: listing.id, name: title } });
  expect(track).toHaveBeenCalledWith(
    'hostPoolProfileAdded',
    expect.objectContaining({ listingId: listing.id, poolTitle: title, pressedSaveExit: false }),
  );
});

test('a title that was saved here and changed on the website stands there for whoever comes back to it', async () => {
  const { listing, navigation } = await open('Old barn');
  await write('Lemon loft');
  await press('Yep, continue!');
  await screen.findByText('Onboarding_Photos');
  // Changes the title on the server alone. The app last saved “Lemon loft”, so the new title can
  // only appear if the step asks again.
  listing.title = 'Renamed on the website';
  await act(async () => navigation.goBack());
  await screen.findByDisplayValue('Renamed on the website');
});

test('“Save & exit” saves a title, without completing the step, and leaves blanks unsent', async () => {
  const { sent, goTo, listing } = await open();
  // Two spaces count as no title: Continue is disabled, and the exit sends nothing.
  await write('  ');
  expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeDisabled();
  await press('Save & exit');
  await screen.findByText('HostView');
  expect(sent('savePoolInfo')).toEqual([]);

  await goTo('HostView', 'Onboarding_Title');
  // The line break becomes a space on the way, so the listing gets “Lemon loft”.
  await write('Lemon\nloft');
  await press('Save & exit');
  await waitFor(() => expect(listing.title).toBe('Lemon loft'));
  await screen.findByText('HostView');
  expect(sent('completeOnBoardingScreen')).toEqual([]);
});

// The number says how often the step's completion is sent. If the exit comes while the title is
// being saved, the completion must not follow, hence 0. If it comes during the completion, that
// request is already out, hence 1. In both cases the title is sent once.
test.each([
  ['savePoolInfo', 0],
  ['completeOnBoardingScreen', 1],
])(
  '“Save & exit” leads out, though the host has just gone on and %s is under way',
  async (operation, sends) => {
    const { marketplace, sent } = await open('Old barn');
    await field();
    marketplace.faults.stall({ operation });
    await press('Yep, continue!');
    // The exit must fall in the middle of the request, so the test first waits until it is out.
    await waitFor(() => expect(sent(operation)).toHaveLength(1));
    await press('Save & exit');
    // Lets the stalled request go, after which the host must land outside the step and not on the
    // next one.
    await act(async () => marketplace.faults.clear());
    await screen.findByText('HostView');
    expect(sent('savePoolInfo')).toHaveLength(1);
    expect(sent('completeOnBoardingScreen')).toHaveLength(sends);
  },
);

test('nothing can be saved over a title that did not load', async () => {
  const { marketplace, goTo } = await open();
  // The first visit, inside open, has loaded already, so it is the second that fails. Up to five
  // requests fail, which leaves room for repeats, and clear lifts the rest before “Try again”.
  marketplace.faults.fail({ operation: 'getListingTitle', status: 503, times: 5 });
  await goTo('HostView', 'Onboarding_Title');
  await screen.findByText('We couldn’t load your title.');
  expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');
  await field();
});
