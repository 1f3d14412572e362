/*
 * These tests guard which scripts the app loads, when it loads them, and what a person sees while
 * one is late. The first compares the scripts of a start with the listing in `/scripts.json` and
 * names any screen that does not belong there. The second looks at what is fetched once the start
 * is over. The last two hold back or abort a script by a route and check that the app shows a wait
 * or a message, then goes on by itself.
 */
import type { Page } from 'playwright-core';
import { FIRST_SCREENS, watchStart } from '../scripts/bench/watchStart';
import { openApp } from './support/openApp';
import { press, see, seeNo, tab } from './support/see';

/**
 * The shape of `/scripts.json`. `files` maps each file in a script to the file that brought it in,
 * or to null when a route did; `lazy` lists files that are loaded later on demand.
 */
type Contents = { name: string; lazy: string[]; files: Record<string, string | null> }[];

const FAILING = "We can't load this screen right now. Trying again…";
const SCREENS = 'app/screens/App/';
const AS_HOST = { as: 'host', storage: { 'app-store': { appView: 'host' } } } as const;

// What a start may load of `app/screens/App/`. Before you add to it, see whether `lazyPiece` or a route will do.
const EVERY_START = [
  /^auth\/(IntroScreen|(intro|sso|flow|utils)\/)/,
  /^consent\/runConsentSequence/,
  /^debug\/(DebugProvider|DebugTabButton|LagunexDebug(Context|Provider)|withDebugMenu)\./,
  /^favorites\/sharing\/FavoriteListInviteSheets\./,
  /^navigation\//,
  /\/render\w+(Stack|Navigator)(V2)?\.tsx$/,
];

/** What only hosts see of the design system. */
const HOST_HALF =
  /^korvane\/(activity|bookability|hosting-guide|listing-cards|onboarding|pro-tab|copy\/(hosting-guide|manage-listing|pro-tab))\//;

/**
 * The ending of 32 word characters has to follow the name directly. So "host" does not match the
 * script "host-home", because a hyphen is not a word character.
 */
const scriptNamed = (name: string) => new RegExp(`/${name}-\\w{32}\\.js$`);
/**
 * Cuts a URL down to the script's name, such as "host-home". A URL of another form comes back
 * unchanged and so matches no name in the listing.
 */
const nameOf = (url: string) => url.replace(/.*\/(.+)-\w{32}\.js$/, '$1');
const waiting = (page: Page) => page.getByRole('progressbar', { name: 'Loading' });

// `may` adds to `EVERY_START` what this one start can load, and `opens` names the lazily loaded
// screens. Keep `opens` in alphabetical order, since it is compared with a sorted list.
test.each([
  { who: 'a visitor', phone: {}, screen: FIRST_SCREENS.signedOut, may: [], opens: [] },
  {
    who: 'a guest',
    phone: { as: 'guest' } as const,
    screen: FIRST_SCREENS.guest,
    may: [/^(guest-tabs|today-tab)\//],
    opens: ['GuestNavigator', 'TodayTab'],
  },
  {
    who: 'a host',
    phone: AS_HOST,
    screen: FIRST_SCREENS.host,
    may: [
      /^host\/(navigators|home)\//,
      /^host\/manage-listing\/tab\/(HostManageTabWarmup|getManageTabDisplay)\./,
    ],
    opens: ['HostHomeScreen', 'HostHomeStack', 'HostNavigator', 'HostNavigatorProTab', 'HostNavigatorV2'],
  },
])('the start of $who loads no screen but its own', async ({ phone, screen, may, opens }) => {
  const { page, sandbox } = await openApp(phone);
  const { scripts } = await watchStart(page, sandbox.url, screen);
  const contents = (await (await fetch(new URL('/scripts.json', sandbox.url))).json()) as Contents;
  const loaded = contents.filter(({ name }) => scripts.map(nameOf).includes(name));
  // With nothing loaded there would be no strays either, and the test would pass for no reason.
  // This line rules that out.
  expect(loaded.map(({ name }) => name)).toContain('index');

  // A file is a stray if it lies under `SCREENS` and no allowed pattern fits the rest of its path.
  // For null, which means a route, the answer is undefined and counts as no.
  const isStray = (file: string | null) =>
    file?.startsWith(SCREENS) &&
    ![...EVERY_START, ...may].some((place) => place.test(file.slice(SCREENS.length)));
  // Names just the head of a chain. If an allowed file brings in stray A and A brings in stray B,
  // the list has A with its importer and leaves B out, because removing A's import deals with
  // both.
  const strays = loaded
    .flatMap(({ files }) => Object.entries(files))
    .filter(([file, importer]) => isStray(file) && !isStray(importer))
    .map(([file, importer]) => `${file}, for ${importer ?? 'a route'}`);
  expect(strays).toEqual([]);

  const first = contents.find(({ name }) => name === 'index');
  expect(Object.keys(first?.files ?? {}).filter((file) => HOST_HALF.test(file))).toEqual([]);

  const routed = loaded.flatMap(({ lazy }) => lazy).filter((file) => file.startsWith(SCREENS));
  // Strips the folders and the ending, so "home/HostHomeStack.tsx" becomes "HostHomeStack".
  expect(routed.map((file) => file.replace(/.*\/|\.tsx$/g, '')).sort()).toEqual(opens);
});

test.each([
  ["a guest fetches the other screens after the start, but not the host's", { as: 'guest' } as const, false],
  ['a host fetches those too, also in the guest view', { as: 'host' } as const, true],
])('%s', async (_, phone, hasHostScreens) => {
  const { page } = await openApp(phone);
  const fetched = () =>
    page
      .evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name))
      .then((urls) => urls.map(nameOf));
  // `fetched` reads what is there at one moment. Waiting for this script first keeps the check for
  // "host-home" from passing just because the fetching has barely begun.
  await page.waitForFunction(
    (last) => performance.getEntriesByType('resource').some(({ name }) => new RegExp(last).test(name)),
    scriptNamed(hasHostScreens ? 'host' : 'guest').source,
  );

  await tab(page, 'Profile').click();
  await see(page, 'Log out');
  expect((await fetched()).includes('host-home')).toBe(hasHostScreens);
});

test('a screen whose script is slow shows a wait that can be left, then opens on the step asked for', async () => {
  const { page } = await openApp();
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The route holds the script until `release` is called. It is set before the reload, so that the
  // new page's request runs into it.
  await page.route(scriptNamed('guest'), (request) => released.then(() => request.continue()));
  await page.reload();

  await press(page, /email/i);
  await waiting(page).waitFor();
  // The wait is left and entered again, so the screen that opens later must answer the second
  // press.
  await press(page, 'Go back');
  await press(page, /email/i);
  await waiting(page).waitFor();

  release();
  await page.getByRole('textbox', { name: 'Email address' }).waitFor();
});

test('a home whose script fails says so instead of the launch screen, and opens once it comes', async () => {
  const { page } = await openApp(AS_HOST);
  await page.route(scriptNamed('host-home'), (request) => request.abort());
  await page.reload();
  await see(page, FAILING);

  // The page is not reloaded after this, so the home can open only if the app asks for the script
  // again by itself.
  await page.unroute(scriptNamed('host-home'));
  await see(page, 'Earnings');
  await seeNo(page, FAILING);
});
