import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import type { Listing } from '../../sandbox/data/Listing';
import { listingById } from '../../sandbox/data/lookups';
import type { World } from '../../sandbox/data/World';
import { renderCommonNavigator } from './renderCommonNavigator';

const Stack = createNativeStackNavigator<RootStackParamList>();

type Row<Name extends keyof RootRoutes = keyof RootRoutes> = {
  name: Name;
  params: RootRoutes[Name];
  /** Changes a field, as the website would, and returns how to read it. */
  change(listing: Listing, world: World): () => unknown;
  /** Something else on the editor. */
  press(): unknown;
  save: string | RegExp;
};

const row = <Name extends keyof RootRoutes>(each: Row<Name>) => each as unknown as Row;
const id = { listingId: '1' };

const ROWS: Record<string, Row> = {
  'house rules': row({
    name: 'PreferencesRules',
    params: id,
    change({ rules }) {
      rules.additional = 'Bring a towel.';
      return () => rules.additional;
    },
    press: () =>
      fireEvent.press(within(screen.getByLabelText('Alcohol')).getByRole('radio', { name: 'Yes' })),
    save: 'Save space rules',
  }),
};

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test.each(Object.entries(ROWS))('%s: a save leaves alone what was changed elsewhere', async (_, row) => {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderCommonNavigator(Stack as never)}
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world } = marketplace;
  await settleAfter(() =>
    navigation.reset({ index: 1, routes: [{ name: 'HostView' }, { name: row.name, params: row.params }] }),
  );
  const read = row.change(listingById(world, 1), world);
  const changed = read();
  await comeToFront();
  await settleAfter(row.press);
  await settleAfter(() => fireEvent.press(screen.getByRole('button', { name: row.save })));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('HostView'));
  expect(read()).toEqual(changed);
});
