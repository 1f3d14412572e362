/*
 * Plays connecting and disconnecting an Instagram account through the rendered settings screen,
 * against the sandbox marketplace. Tests call open() first, then act as the host through press and
 * as the web view through arriveAt, which calls the page's onNavigate instead of loading anything.
 * Lost answers and failures are set up in marketplace.faults, and the checks look at both the
 * texts on screen and the operations sent. The first two tests need no screen and ask
 * readInstagramAnswer directly.
 */
import { renderEditor } from '@testing/renderEditor';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { webView } from '@/platform/webView';
import { giveConsent, instagramNamesOf } from '../../../../../sandbox/instagram/instagramAccounts';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { INSTAGRAM_AUTHORIZATION, INSTAGRAM_REDIRECT, readInstagramAnswer } from './instagramAuthorization';
import { ListingInstagramSettingsScreen } from './ListingInstagramSettingsScreen';

const press = (name: string) => settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));
/**
 * Null when no web page is mounted, which is how the tests see that the pop-up no longer asks.
 */
const page = () => screen.UNSAFE_queryByType(webView.Page);
/**
 * Does nothing without a mounted page, so a test has to press Connect to Instagram before it.
 */
const arriveAt = (url: string) => settleAfter(() => page()?.props.onNavigate?.(url));

/**
 * With accountName the listing starts out connected under that name. The before callback runs
 * within the preparation, so a fault set there can already hit the first status query.
 */
async function open(accountName?: string, before?: (marketplace: Marketplace) => void) {
  const app = await renderEditor('ListingInstagramSettingsScreen', ListingInstagramSettingsScreen, {
    isTerse: true,
    prepare({ id }, marketplace) {
      if (accountName) instagramNamesOf(marketplace.world).set(id, accountName);
      before?.(marketplace);
    },
  });
  await settleAfter(() => {});
  // A function, so that consent is given when a test asks for the code, at the marketplace's time
  // of that moment.
  const code = () =>
    giveConsent(app.marketplace.world, 'olive.grove', INSTAGRAM_REDIRECT, app.marketplace.now());
  return { ...app, code };
}

beforeEach(() => {
  // These two stay real, so that work queued through them goes on without the fake clock being
  // advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => {
  jest.useRealTimers();
});

// The first row turns %2B into a plus and drops the #_ after the query. A pair has to start with
// code=, so country_code=US gives no code. In the last row the percent sequence is cut off,
// decodeURIComponent throws, and the answer has no code. toEqual takes { code: undefined } and {}
// as equal.
test.each([
  ['?code=AQ%2Bb&state=1#_', { code: 'AQ+b' }],
  ['/?state=1&code=AQ', { code: 'AQ' }],
  ['?country_code=US', {}],
  ['?error=access_denied', {}],
  ['?code=%E0%A4%A', {}],
])('the redirect address with "%s"', (end, answer) => {
  expect(readInstagramAnswer(`${INSTAGRAM_REDIRECT}${end}`)).toEqual(answer);
});

test('no other address answers for the host', () => {
  expect(readInstagramAnswer(INSTAGRAM_AUTHORIZATION)).toBeUndefined();
  // The redirect address counts only at the start of an address, not inside a parameter. Undefined
  // means that the host is still being asked, unlike an answer without a code.
  expect(readInstagramAnswer(`https://elsewhere.test/?code=1&next=${INSTAGRAM_REDIRECT}`)).toBeUndefined();
});

test('a host connects their account, whose name the screen then shows, and disconnects it', async () => {
  const { sent, code } = await open();
  await press('Connect to Instagram');
  expect(page()?.props.url).toBe(INSTAGRAM_AUTHORIZATION);
  const address = `${INSTAGRAM_REDIRECT}?code=${code()}#_`;
  // Taken before another listing is selected, so the answer below comes through the handler of the
  // page as it was opened.
  const onNavigate = page()?.props.onNavigate;
  // The connection stays with its listing, whatever is selected meanwhile.
  await settleAfter(() => listingStore.getState().setSelectedListingId('2'));
  await settleAfter(() => {
    // The same address twice in a row, before the screen settles: the second call must be stopped
    // by the pop-up's isAnswered, and neither may open the redirect page.
    expect([onNavigate?.(address), onNavigate?.(address)]).toEqual([false, false]);
  });
  screen.getByText('Instagram connected');
  screen.getByText('@olive.grove');
  expect(page()).toBeNull();
  // A single 1 shows two things: the doubled answer sent one mutation, and it went to the listing
  // the screen was opened for, not to the newly selected 2.
  expect(sent('connectInstagramAccount').map(({ variables }) => variables?.listingId)).toEqual([1]);

  await press('Disconnect Instagram');
  // The button is looked up once and pressed twice before anything settles, as in a double tap,
  // which must send one deletion.
  await settleAfter(() => {
    const button = screen.getByRole('button', { name: 'Disconnect' });
    fireEvent.press(button);
    fireEvent.press(button);
  });
  screen.getByText('Instagram disconnected');
  screen.getByRole('button', { name: 'Connect to Instagram' });
  expect(sent('deleteInstagramConnection')).toHaveLength(1);
});

test('a refused code is not a connection, and the host reads why', async () => {
  await open();
  await press('Connect to Instagram');
  // No consent was given for this code in the sandbox, so connecting is refused and the screen
  // offers it again.
  await arriveAt(`${INSTAGRAM_REDIRECT}?code=old`);
  screen.getByText('Instagram did not let us in. Please try again.');
  expect(page()).toBeNull();
  screen.getByRole('button', { name: 'Connect to Instagram' });
});

test.each([0, 1])('a connection whose answer got lost shows, after %i failed questions', async (failures) => {
  const { code, marketplace } = await open();
  await press('Connect to Instagram');
  // The account gets connected but the answer does not arrive, so the screen can learn of it only
  // from the status it reloads afterwards. With one failure that reload fails too, and Try again
  // has to bring the name.
  marketplace.faults.lose({ operation: 'connectInstagramAccount', times: 1 });
  if (failures) marketplace.faults.fail({ operation: 'getInstagramConnectionStatus', times: failures });
  await arriveAt(`${INSTAGRAM_REDIRECT}?code=${code()}`);
  // Holds in both rows: while the status is unknown, the screen must not offer to connect an
  // account that may be connected already.
  expect(screen.queryByRole('button', { name: 'Connect to Instagram' })).toBeNull();
  if (failures) await press('Try again');
  screen.getByText('@olive.grove');
});

test('a host who says no is back where they were', async () => {
  const { sent } = await open();
  await press('Connect to Instagram');
  await arriveAt(`${INSTAGRAM_REDIRECT}?error=access_denied`);
  expect(page()).toBeNull();
  expect(sent('connectInstagramAccount')).toEqual([]);
});

test('what comes of it after a sign-out is not told to the next user', async () => {
  const { code } = await open();
  await press('Connect to Instagram');
  const address = `${INSTAGRAM_REDIRECT}?code=${code()}`;
  // The session ends while the mutation is under way, so its outcome arrives after the sign-out:
  // the pop-up closes, but no toast may appear.
  await settleAfter(() => {
    page()?.props.onNavigate?.(address);
    markSessionEnded();
  });
  expect(page()).toBeNull();
  expect(screen.queryByText('Instagram connected')).toBeNull();
});

test('a failed disconnect leaves the question open', async () => {
  const { marketplace } = await open('sunny');
  await press('Disconnect Instagram');
  marketplace.faults.fail({ operation: 'deleteInstagramConnection' });
  await press('Disconnect');
  expect(screen.queryByText('Instagram disconnected')).toBeNull();
  marketplace.faults.clear();
  // Finds its button without opening the sheet again, which proves that the failure left it open.
  await press('Disconnect');
  screen.getByText('Instagram disconnected');
});

test('a status that did not load is not taken for a missing connection', async () => {
  // The fault is in place before the screen renders, so the very first status query fails.
  const { marketplace } = await open('sunny', ({ faults }) =>
    faults.fail({ operation: 'getInstagramConnectionStatus' }),
  );
  expect(screen.queryByRole('button', { name: 'Connect to Instagram' })).toBeNull();
  marketplace.faults.clear();
  await press('Try again');
  screen.getByText('@sunny');
});
