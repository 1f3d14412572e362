/*
 * Follows the waitlist card from a press to the subscription that the sandbox stores, and checks
 * its words and colours. select puts a space type and a use case in the category store, renderCard
 * mounts the card, and stored reads back what was kept. show changes the card's props through a
 * setter that the mounted list hands out, so it needs renderCard first.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { colors } from 'korvane';
import { useEffect, useState } from 'react';
import { setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import type { SpaceType, UseCase } from '@/domain/search/categories/categories';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { waitlistsOf } from '../../../../../sandbox/accounts/waitlists';
import { spaceTypes } from '../../../../../sandbox/search/spaceTypes';
import { useCases } from '../../../../../sandbox/search/useCases';
import { getWaitlistColor } from './getWaitlistColor';
import { SpaceTypeSubscription } from './SpaceTypeSubscription';

type Props = Parameters<typeof SpaceTypeSubscription>[0];

const AUSTIN = { latitude: 30.27, longitude: -97.74, address: 'Near me' };
const HOT_TUB = useCases.find(({ slug }) => slug === 'hot_tub');
const DONE = "You'll be notified! ";

/**
 * Both fields are written on each call, so a value left out here clears what an earlier call had
 * selected.
 */
function select(slug?: string, use_case?: UseCase) {
  const space_type: SpaceType | undefined = spaceTypes.find((each) => each.slug === slug);
  useCategoryStore.setState({
    selectedSpaceType: space_type && { space_type, listing_count: 0 },
    waitlistedUseCase: use_case && { use_case, listing_count: 0 },
  });
}

let setCard: (props?: Props) => void;

function List({ first }: { first: Props }) {
  // Undefined props unmount the card while the list stays, which lets a test bring in a fresh card
  // later.
  const [props, setProps] = useState<Props | undefined>(first);
  useEffect(() => {
    setCard = setProps;
  }, []);
  return props && <SpaceTypeSubscription {...props} />;
}

/** `show` draws the card with other props; with none, it leaves the list. */
async function renderCard(first: Props, options?: SandboxOptions) {
  const app = await renderWithApp(<List first={first} />, {
    ...options,
    answers: { getAddress: 'Austin, TX', ...options?.answers },
  });
  // Joins the separate lists into one, so an entry stored under an unexpected key would show up in
  // the comparison too.
  const stored = () => [...waitlistsOf(app.marketplace.world).values()].flat();
  return { ...app, stored, show: (props?: Props) => act(() => setCard(props)) };
}

const notifyMe = () => fireEvent.press(screen.getByRole('button', { name: 'Notify me!' }));
// The toast says the same but for the blank.
const confirmation = () => screen.queryByText(DONE, { normalizer: (text) => text });
const confirmed = () => waitFor(() => expect(confirmation()).toBeOnTheScreen());

test('a member joins with the looked-up address and their own calling code', async () => {
  select('tennis');
  const searchInput = { date: '2031-07-04', start_time: '2:00 PM' };
  const { stored, marketplace } = await renderCard(
    { isEmptyList: true, location: AUSTIN, searchInput },
    { as: 'guest' },
  );
  // Two waits: one for the address request to go out, then a zero timeout for its answer to reach
  // the card. A press before that could send "Near me" instead of the address.
  await waitFor(() => expect(marketplace.requests.map((each) => each.operationName)).toContain('getAddress'));
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  // With no last name, the full name is the first name alone. The calling code 61 and the number
  // are joined to +61412345678.
  userStore.getState().updateUser({ country_phone_code: '61', mobile_number: '412345678', lastname: null });
  const { email, firstname } = userStore.getState().user ?? {};
  const track = watchEvents();

  notifyMe();
  await confirmed();

  expect(screen.getByText("We'll email you when this space is available near you.")).toBeOnTheScreen();
  expect(stored()).toEqual([
    {
      email,
      fullName: firstname,
      listingType: 'TENNIS_COURT',
      fullAddress: 'Austin, TX',
      phone: '+61412345678',
    },
  ]);
  // The date is expected as a full timestamp at midnight UTC, and the missing end time as null.
  expect(track).toHaveBeenCalledWith('userPressedAddMeToWaitlist', {
    category: 'Racquet',
    date: '2031-07-04T00:00:00.000Z',
    enteredFromEndOfSearchResult: false,
    enteredFromNoSearchResult: true,
    startTime: '2:00 PM',
    endTime: null,
    fullAddress: 'Austin, TX',
  });
});

test('a use case has a waitlist where its space type has none', async () => {
  select('boat');
  const { stored } = await renderCard({ location: { address: 'Tulsa' } }, { as: 'guest' });
  expect(screen.queryByRole('button')).toBeNull();

  act(() => select('boat', HOT_TUB));
  userStore.getState().updateUser({ mobile_number: null });
  // Pressed twice before any answer, yet a single entry must be stored. It carries the use case's
  // id in place of a listing type.
  notifyMe();
  notifyMe();
  await confirmed();

  const anyText = expect.any(String);
  expect(stored()).toEqual([
    { email: anyText, fullName: anyText, fullAddress: 'Tulsa', useCaseId: HOT_TUB?.id },
  ]);
});

test('a visitor joins after signing in, and the next card confirms it for that space type and place only', async () => {
  select('hoops');
  const { marketplace, stored, show } = await renderCard({ location: AUSTIN });
  const track = watchEvents();

  notifyMe();
  expect(track).toHaveBeenCalledWith(
    'userPressedAddMeToWaitlist',
    expect.objectContaining({ category: 'Hoops' }),
  );
  // Signed out, the press is tracked but no subscription is sent yet.
  expect(marketplace.requests.map((each) => each.operationName)).not.toContain('addWaitlistSubscription');

  // The card is gone while the visitor signs in, so the wish to join has to outlive it.
  // afterInAppPrompt stands for the end of the prompt, and a newly mounted card must then show the
  // confirmation.
  show();
  await setAccessToken({ accessToken: marketplace.signIn('guest') });
  await act(async () => useAuthStore.getState().afterInAppPrompt?.());
  show({ location: AUSTIN });
  await confirmed();
  expect(stored()).toMatchObject([{ listingType: 'BASKETBALL_COURT' }]);

  // Another latitude counts as another place, even under the same address.
  show({ location: { ...AUSTIN, latitude: 32.78 } });
  expect(confirmation()).toBeNull();
  show({ location: AUSTIN });
  // Back at the first place, so that the space type is the one thing that differs.
  await act(async () => select('tennis'));
  expect(confirmation()).toBeNull();
});

test.each([
  ['a refusal', () => ({ succeeded: false })],
  ['a failure', undefined],
])('after %s the card goes on offering', async (_, addWaitlistSubscription) => {
  // A refusal is an ordinary answer with succeeded set to false; a failure has no answer, so the
  // request itself is made to fail. Both must end the busy state and bring the button back.
  const answers = addWaitlistSubscription && { addWaitlistSubscription };
  const { marketplace } = await renderCard({}, { as: 'guest', answers });
  if (!answers) marketplace.faults.fail({ operation: 'addWaitlistSubscription' });

  notifyMe();
  expect(screen.getByRole('button', { name: 'Notify me!' })).toBeBusy();

  await screen.findByText('Error adding you to the list');
  expect(screen.getByRole('button', { name: 'Notify me!' })).not.toBeBusy();
});

test.each([
  [
    undefined,
    undefined,
    'Spaces coming soon!',
    'New Spaces are added',
    'more spaces!',
    'prioritize Spaces in',
  ],
  [
    'hoops',
    undefined,
    'Hoops coming soon!',
    'New Basketball courts are',
    'more courts!',
    'Basketball courts in',
  ],
  [
    'home',
    undefined,
    'Mansions coming soon!',
    'Book entire mansions by',
    'more homes!',
    'prioritize Homes in',
  ],
  ['yard', undefined, 'Yards coming soon!', 'New spaces are added', 'more yards!', 'prioritize spaces in'],
  [
    'pool',
    { id: 3, slug: 'party', name: 'Party' },
    'Parties coming soon!',
    'New Parties',
    'more Parties!',
    'Parties in',
  ],
  [
    'roofDeck',
    undefined,
    'Sessions categories only available in Los',
    'change your search',
    'more spaces!',
    'spaces in',
  ],
])('the words for %s and %j', async (slug, useCase, emptyTitle, emptyText, footerTitle, footerText) => {
  // Both cards are drawn from one selection: the empty page first, then the footer. In the row
  // with pool and Party, the use case supplies the words.
  select(slug, useCase);
  const { show } = await renderCard({ isEmptyList: true });
  expect(screen.getByRole('heading', { name: new RegExp(emptyTitle) })).toBeOnTheScreen();
  expect(screen.getByText(new RegExp(emptyText))).toBeOnTheScreen();

  show({});
  // Anchored at the end, because the rows give just the last words of the footer's title.
  expect(screen.getByRole('heading', { name: new RegExp(`${footerTitle}$`) })).toBeOnTheScreen();
  expect(screen.getByText(new RegExp(footerText))).toBeOnTheScreen();
});

// #767676 is the lightest grey that white can be read on.
test.each([
  ['#767676', 'rgb(118, 118, 118)'],
  ['#777', 'rgb(115, 115, 115)'],
  ['no colour', colors['accent-500']],
])('the colour %s is drawn as %s', (color, drawn) => {
  // 118 per channel is kept as it is; #777 is 119, one step too light, and comes back darkened to
  // 115. A string that is no colour gives the accent.
  expect(getWaitlistColor({ color })).toBe(drawn);
});
