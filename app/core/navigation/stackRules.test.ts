/*
 * Checks the rules for the root stack as plain functions from routes to answers or new routes,
 * with no navigator. Most cases are written as words, which `stack` turns into routes, and one row
 * tests the questions about a stack as well as its rebuilding for a visitor and for a host. Nested
 * tabs and the way back from steps need state, keys or parameters, so those tests build routes by
 * hand.
 */
import {
  backFrom,
  forSignedIn,
  hasFirstScreen,
  isSigningIn,
  mayGoBack,
  type Routes,
  viewOf,
  withView,
} from './stackRules';

/**
 * A word that is missing here is used as the route's name, so "listing" is neither an entrance nor
 * a view.
 */
const NAMES: Record<string, string> = {
  empty: 'SplashScreen',
  intro: 'IntroScreen',
  consent: 'ATTConsentScreen',
  flow: 'Authentication',
  guest: 'GuestView',
  host: 'HostView',
};

/**
 * Splitting an empty text gives one empty word, which is dropped here so that '' means no routes.
 */
const stack = (words: string): Routes =>
  words.split(' ').flatMap((word) => (word ? { name: NAMES[word] ?? word } : []));

// biome-ignore format: a table
test.each([
  // stack                         what holds                 under a visitor's link     a signed-in host's home
  ['',                             'back',                    'guest',                   'host'],
  ['empty listing',                'up',                      'empty guest listing',     'empty host listing'],
  ['empty',                        'back',                    'empty guest',             'empty host'],
  ['empty intro',                  'up',                      'empty intro guest',       'empty host'],
  ['intro terms',                  'up back',                 'intro guest terms',       'host terms'],
  ['empty intro flow',             'up signingIn back',       'empty intro guest',       'empty host'],
  ['intro flow terms',             'up signingIn back',       'intro guest terms',       'host terms'],
  ['empty consent intro',          'up',                      'empty consent intro guest', 'empty host'],
  ['empty intro guest',            'up guest',                'empty intro guest',       'empty host'],
  ['intro guest listing',          'up guest back',           'intro guest listing',     'host listing'],
  ['intro guest listing flow pay', 'up guest signingIn back', 'intro guest listing pay', 'host listing pay'],
  ['empty host',                   'up host',                 'empty guest',             'empty host'],
  ['host',                         'up host back',            'guest',                   'host'],
])('[%s]: %s', (words, facts, underLink, home) => {
  const routes = stack(words);
  // The table has to list its facts in this order. What doesn't hold is filtered out before
  // joining.
  const found = [
    hasFirstScreen(routes) && 'up',
    viewOf(routes),
    isSigningIn(routes) && 'signingIn',
    mayGoBack(routes) && 'back',
  ];

  expect(found.filter(Boolean).join(' ')).toBe(facts);
  expect(withView(routes, 'guest')).toEqual(stack(underLink));
  // `withView` keeps the entrance, and `forSignedIn` then takes out the intro and consent screens
  // but not the empty route: "empty consent intro" ends as "empty host".
  expect(forSignedIn(withView(routes, 'host'))).toEqual(stack(home));
});

test('a view that is open stays the same route, with its tabs as they are', () => {
  // The tabs' state tells this route from a new one, which would have nothing but a name.
  const view = { name: 'GuestView', state: { routes: [{ name: 'ExploreTab' }] } };
  expect(withView([view, { name: 'Authentication' }], 'guest')).toEqual([view]);
});

test.each([
  ['in front', 0, true],
  ['behind another tab', 1, false],
])("back closes a screen on a tab's own stack only while that tab is in front: %s", (_, index, goesBack) => {
  const home = { name: 'Home', state: { type: 'stack', index: 1, routes: stack('today profile') } };
  // Two tabs side by side are no step back. Just the stack within the tab at `index` counts, and
  // Inbox has none.
  const view = { name: 'HostView', state: { type: 'tab', index, routes: [home, { name: 'Inbox' }] } };
  // The empty route must lie beneath, since a route that is alone may go back whatever its tabs
  // hold.
  expect(mayGoBack([...stack('empty'), view])).toBe(goesBack);
});

test('steps lead back to the screen that opened them, or to a new one', () => {
  // `onBack` is missing from the new parameters, so it survives only if they are merged into the
  // old ones.
  const page = { name: 'page', key: 'page-1', params: { id: 1, onBack: 'kept' } };
  const steps = stack('first second');
  const goBack = (routes: Routes) =>
    backFrom(routes, ({ name }) => ['first', 'second'].includes(name), { name: 'page', params: { id: 2 } });
  expect(goBack([page, ...steps])).toEqual([{ ...page, params: { id: 2, onBack: 'kept' } }]);
  // The chat lies right beneath the steps, so the page further down isn't returned to and keeps
  // its id 1.
  expect(goBack([page, ...stack('chat'), ...steps])).toEqual([
    page,
    { name: 'chat' },
    { name: 'page', params: { id: 2 } },
  ]);
  // Opened while the last step was still at work.
  expect(goBack([page, ...steps, ...stack('chat')]).map(({ name }) => name)).toEqual(['page', 'chat']);
});
