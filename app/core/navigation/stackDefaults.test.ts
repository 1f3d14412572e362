/*
 * Runs actions through the stack navigators' own router rules without drawing a navigator. A row's
 * shorthand is read into routes and rehydrated into a state. The wrapped router answers the
 * action, and its routes are written back as shorthand to be compared. Each row starts from a
 * fresh state, so their order doesn't matter.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { stackDefaults } from './stackDefaults';
import { byLink, type Route } from './stackRules';

const router = StackRouter({});
/**
 * Rehydrating drops routes whose names are not listed here, so a screen that is new to the table
 * has to be added.
 */
const options = {
  routeNames: ['HostView', 'Menu', 'Editor', 'SavedCards'],
  routeParamList: {},
  routeGetIdList: {},
};

/** As "Menu 1", where 1 is the listing, or "Menu! 1" for a link's screen. */
function write({ name, params, path }: Route) {
  // Keys are left out, so a mark that has moved shows on its new route. Without a listing the
  // trailing space is trimmed: "SavedCards".
  return `${name}${path ? '!' : ''} ${(params as { listingId?: string })?.listingId ?? ''}`.trim();
}

/**
 * The shorthand becomes the key, too, which lets a row name a source as "Menu 1". Two equal words
 * in one stack would share a key.
 */
function read(route: string) {
  const [name = '', listingId] = route.replace('!', '').split(' ');
  return {
    key: route,
    name,
    params: { listingId },
    ...(route.includes('!') && { path: 'link' }),
  };
}

function follow(routes: string[], action: object) {
  const state = router.getRehydratedState({ routes: routes.map(read) }, options);
  // The wrapper returns just the methods it overrides, and hands what it doesn't settle itself to
  // the router given here.
  const next = stackDefaults
    .UNSTABLE_router({ ...router })
    .getStateForAction?.(state, action as never, options);
  return next && (next.routes as Route[]).map(write);
}

const navigate = CommonActions.navigate('Menu', { listingId: '2' });
const popTo = StackActions.popTo('Menu', { listingId: '2' }, { merge: true });
/**
 * With `pop: false` just the screen in front is considered: "Menu 2" there is kept, while "Menu 1"
 * gets a new screen on top.
 */
const link = byLink(CommonActions.navigate('Menu', { listingId: '2' }, { pop: false }));
const card = CommonActions.navigate('SavedCards', {});
const home = CommonActions.navigate('HostView', {});
const from = (source: string, action: object) => ({ ...action, source });
const goBack = CommonActions.goBack();
const replace = StackActions.replace('Menu', { listingId: '9' });

// A title with "…" continues the one above it. When "Editor! 1" closes itself at place 2, "Editor
// 2" at place 1 is the nearest route left beneath, so the mark goes to place 2, where "Menu 1" now
// lies.
test.each([
  ['navigate returns to what is about the same', navigate, ['Menu 2', 'Editor 2'], ['Menu 2']],
  ['… and only to that', navigate, ['Menu 1', 'Editor 2'], ['Menu 1', 'Editor 2', 'Menu 2']],
  ['popTo returns to what is about the same', popTo, ['Menu 2', 'Editor 2'], ['Menu 2']],
  ['… and only to that', popTo, ['Menu 1', 'Editor 2'], ['Menu 1', 'Menu 2']],

  ["a link's screen is marked", link, ['Menu 1'], ['Menu 1', 'Menu! 2']],
  ['… unless it was in front already', link, ['Menu 2'], ['Menu 2']],
  [
    "navigate closes nothing beneath a link's screen",
    navigate,
    ['Menu 2', 'Editor 2', 'Editor! 1'],
    ['Menu 2', 'Editor 2', 'Editor! 1', 'Menu 2'],
  ],
  ['… but that screen itself', navigate, ['Editor 2', 'Menu 2', 'Editor! 1'], ['Editor 2', 'Menu 2']],
  ['… and all for the tabs', home, ['HostView', 'Editor 2', 'Editor! 1'], ['HostView']],
  ['… and what lies on it', navigate, ['Menu! 2', 'Editor 2', 'Editor 1'], ['Menu! 2']],
  [
    '… also once that has gone beneath others',
    from('Editor! 1', goBack),
    ['Menu 2', 'Editor 2', 'Editor! 1', 'Menu 1'],
    ['Menu 2', 'Editor 2', 'Menu! 1'],
  ],
  [
    "a booking's step opens anew",
    card,
    ['SavedCards 1', 'Menu 1', 'Editor 1'],
    ['SavedCards 1', 'Menu 1', 'Editor 1', 'SavedCards'],
  ],

  [
    'a screen closes itself',
    from('Menu 1', goBack),
    ['HostView', 'Menu 1', 'Menu 2'],
    ['HostView', 'Menu 2'],
  ],
  ['… once', from('Menu 1', goBack), ['HostView', 'Menu 2'], ['HostView', 'Menu 2']],
  ['… and others the one in front', goBack, ['HostView', 'Menu 1', 'Menu 2'], ['HostView', 'Menu 1']],
  [
    'a screen replaces itself',
    from('Menu! 1', replace),
    ['HostView', 'Menu! 1', 'Menu 2'],
    ['HostView', 'Menu! 9', 'Menu 2'],
  ],
  ['… once', from('Menu 1', replace), ['HostView', 'Menu 2'], ['HostView', 'Menu 2']],
])('%s', (_, action, routes, after) => {
  expect(follow(routes, action)).toEqual(after);
});
