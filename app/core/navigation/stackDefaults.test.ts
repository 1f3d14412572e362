import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { stackDefaults } from './stackDefaults';

const router = StackRouter({});
const options = {
  routeNames: ['HostView', 'Menu', 'Editor'],
  routeParamList: {},
  routeGetIdList: {},
};

/** Written as "Menu 1", where 1 is the listing. */
function follow(routes: string[], action: CommonActions.Action | ReturnType<typeof StackActions.popTo>) {
  const state = router.getRehydratedState(
    {
      routes: routes.map((route) => {
        const [name = '', listingId] = route.split(' ');
        return { name, params: { listingId } };
      }),
    },
    options,
  );
  const next = stackDefaults
    .UNSTABLE_router({ ...router })
    .getStateForAction?.(state, action as never, options);
  return next?.routes.map(({ name, params }) => `${name} ${(params as { listingId?: string })?.listingId}`);
}

const navigate = CommonActions.navigate('Menu', { listingId: '2' });
const popTo = StackActions.popTo('Menu', { listingId: '2' }, { merge: true });

test.each([
  ['navigate', navigate, ['Menu 2', 'Editor 2'], ['Menu 2']],
  ['navigate', navigate, ['Menu 1', 'Editor 2'], ['Menu 1', 'Editor 2', 'Menu 2']],
  ['popTo', popTo, ['Menu 2', 'Editor 2'], ['Menu 2']],
  ['popTo', popTo, ['Menu 1', 'Editor 2'], ['Menu 1', 'Menu 2']],
])('%s returns only to what is about the same listing: %j', (_, action, routes, after) => {
  expect(follow(routes, action)).toEqual(after);
});
