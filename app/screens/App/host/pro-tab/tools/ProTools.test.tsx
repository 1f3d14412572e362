/*
 * Checks where a press on each kind of tool card leads. The helper press renders a card beside an
 * elevated one, presses it and reports the last navigation, the last opened link and the tracked
 * events. Navigation and links are replaced by spies, so no screen or browser opens. Later tests
 * change the answers of the server, to cover older passes and an offer that is on, off, late or
 * failed.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { config } from '@/core/config';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { links } from '@/platform/links';
import type { ProToolCard } from '@/screens/App/host/pro-tab/getProTab';
import { ProTools } from './ProTools';

/**
 * A card with nothing set but its texts. The given fields come last and so win over the defaults.
 */
const toCard = (title: string, card: Partial<ProToolCard>): ProToolCard => ({
  __typename: 'ProToolCard',
  unlockCondition: null,
  isNew: null,
  isLocked: null,
  isElevated: null,
  isMobileButton: null,
  cta: 'Go',
  target: null,
  customUrl: null,
  description: '',
  title,
  ...card,
});

async function press(card: Partial<ProToolCard>, answers?: SandboxOptions['answers']) {
  // With an empty implementation, a call is recorded but goes nowhere.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const track = watchEvents();
  appStore.getState().setProTab(true);
  const tools = { __typename: 'ProTools', title: null, icon: null } as const;
  // The second card is elevated, and so must not show among the tools.
  const { client } = await renderWithApp(
    <ProTools
      toolsInfo={{ ...tools, cards: [toCard('This one', card), toCard('Elsewhere', { isElevated: true })] }}
      fallbackTitle="Tools"
      listingId="2"
    />,
    { as: 'host', answers },
  );
  // Waits for what the cards load ahead, too.
  await act(async () => void (await client.query({ query: featureFlagsQuery })));
  // Checked on each press, so every test here also proves that elevated cards are left out.
  expect(screen.queryByText('Elsewhere')).toBeNull();
  // Pressed by its title, as a card that leads nowhere has no button to find. The event goes up to
  // the nearest handler, if there is one.
  await act(async () => fireEvent.press(screen.getByText('This one')));
  // Undefined for a spy that was never called, which is how a test sees that a press led nowhere.
  return { went: navigate.mock.lastCall, opened: open.mock.lastCall?.[0], track };
}

afterEach(() => jest.restoreAllMocks());

/**
 * Where the templates are, and where a custom address leads when it is left empty.
 */
const templates = ['WebViewComponent', { url: config.DOWNLOAD_IG_TEMPLATES_URL }];

// The second and third rows belong together: a card is held back by its unlock condition, while
// isLocked alone changes nothing. The last row is a tool without a screen of its own, which opens
// the page it came with.
test.each<[Partial<ProToolCard>, unknown[] | undefined]>([
  [{ target: 'ManageGuests' }, ['ManageGuests', { listingId: '2' }]],
  [{ target: 'ManageGuests', unlockCondition: 'Later' }, undefined],
  [{ target: 'ManageGuests', unlockCondition: '', isLocked: true }, ['ManageGuests', { listingId: '2' }]],
  [{ target: 'CreateAnnouncement' }, ['FansChooseAudience', { listingId: '2' }]],
  [{ target: 'LaunchMembership' }, ['PoolPassesEntry', { listingId: '2' }]],
  [{ target: 'CreatePromoCode' }, ['PromoCodesManagement', { listingId: '2' }]],
  [
    { target: 'PostDeal' },
    [
      'PromoCodesManagement',
      { screen: 'FeaturedPromoEducation', params: { listingId: '2' }, listingId: '2' },
    ],
  ],
  [{ target: 'CustomUrl', customUrl: 'https://a.test' }, ['WebViewComponent', { url: 'https://a.test' }]],
  [{ target: 'CustomUrl', customUrl: '' }, templates],
  [{ target: 'DownloadIGTemplates' }, templates],
  [
    { target: 'HostSwimLessons', customUrl: 'https://a.test' },
    ['WebViewComponent', { url: 'https://a.test' }],
  ],
])('%j leads to %j', async (card, route) => {
  expect((await press(card)).went).toEqual(route);
});

// The first has no address, and the second is a target unknown to the app, with an address that
// isn't a web page. The cast lets it past the type.
test.each<Partial<ProToolCard>>([
  { target: 'HostSwimLessons' },
  { target: 'Juggling' as never, customUrl: 'javascript:alert(1)' },
])('%j leads nowhere, and so is no button', async (card) => {
  expect((await press(card)).went).toBeUndefined();
  // Without an action the card gets no call to action at all, so its text is gone too.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('Go')).toBeNull();
});

// This one goes through the phone's links and not through the app's navigation.
test("postcards are on the listing's page on the web", async () => {
  expect((await press({ target: 'DownloadPostCard' })).opened).toBe(
    `${config.WEB_URL_US}host/2/business-kit`,
  );
});

// With no flags for the user, the press leads to the older setup, whose route takes the id as a
// number and under another spelling.
test('without the newer passes, a pass is set up as before', async () => {
  const { went } = await press({ target: 'LaunchMembership' }, { featureFlagsForUser: [] });
  expect(went).toEqual(['MembershipSetup', { listingID: 2 }]);
});

const cartOffer = {
  listingId: '2',
  promoCodeAmountOff: 20,
  promoCodeAmountOffType: 'Percent',
  promoCodeDaysExpiresIn: 7,
  message: '',
  isActive: true,
};

// An offer that is on opens its form, and one that is off opens the introduction. Both presses are
// tracked.
test.each([
  [true, 'AbandonCartForm'],
  [false, 'AbandonCartIntro'],
])('where guests who leave get an offer: %s, it leads to %s', async (isActive, route) => {
  const settings = { ...cartOffer, isActive };
  const { went, track } = await press(
    { target: 'AbandonCartPromo' },
    { listingAbandonedCartSettings: { settings } },
  );
  expect(went).toEqual([route]);
  expect(track).toHaveBeenCalledWith('hostPressedAddAbandonCartDiscount', { enteredFrom: 'Marketing' });
});

test('an offer that is not known yet is waited for, and one that did not load is asked for again', async () => {
  // Holds a function for each request still open. Called with settings it resolves the request,
  // and without them it rejects it.
  const answers: ((settings?: object) => void)[] = [];
  const listingAbandonedCartSettings = () =>
    new Promise((resolve, reject) =>
      answers.push((settings?: object) => (settings ? resolve({ settings }) : reject(new Error('Asleep')))),
    );
  // Waits until a request is open, then answers all of them. The splice empties the list, so the
  // next call waits for a new request instead of answering an old one.
  const answer = async (settings?: object) => {
    await waitFor(() => expect(answers).not.toEqual([]));
    await act(async () => {
      for (const give of answers.splice(0)) give(settings);
    });
  };
  const { went } = await press({ target: 'AbandonCartPromo' }, { listingAbandonedCartSettings });
  // The press came before the settings, so it can't know its screen yet and shows the button as
  // busy.
  expect(went).toBeUndefined();
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();
  // Without settings, this makes the request fail.
  await answer();
  await screen.findByText(/^That did not work/);
  expect(RootNavigation.navigate).not.toHaveBeenCalled();

  // The second press has to send a new request, or the next answer would wait in vain.
  await act(async () => fireEvent.press(screen.getByText('This one')));
  await answer(cartOffer);
  // The offer is active, so the waiting press ends at the form.
  await waitFor(() => expect(RootNavigation.navigate).toHaveBeenCalledWith('AbandonCartForm'));
});
