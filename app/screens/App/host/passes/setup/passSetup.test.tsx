import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { renderHostPassesNavigator } from '@/screens/App/host/passes/renderHostPassesNavigator';

const Stack = createNativeStackNavigator<RootStackParamList>();
const COURT = 2;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const pressLast = (name: string | RegExp) =>
  settleAfter(() => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) ?? screen.root));

test('a set-up asks for all of a pass, and then shows it', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderHostPassesNavigator(Stack)}
    </Stack.Navigator>,
    { as: 'host' },
  );
  const params = { listingID: COURT, passType: 'ALL_ACCESS', config: passesDefaults.ALL_ACCESS } as const;
  await settleAfter(() => navigation.navigate('PassSetupDayTimeSelection', params));
  for (const question of [
    'Set when guests can use this Pass',
    'Set max visit length',
    'Set max guests allowed',
    /amenities/i,
    'Set monthly Pass price',
  ]) {
    expect(screen.getAllByRole('heading').at(-1)).toHaveTextContent(question);
    await pressLast('Next');
  }
  fireEvent.changeText(screen.getByLabelText('Note'), 'The lights are on until ten.');
  await pressLast('Next');

  expect(screen.getByText('Ready to go on sale?')).toBeVisible();
  expect(screen.getByText('The lights are on until ten.')).toBeVisible();
  await pressLast(/^Edit: \$/);
  expect(screen.getByLabelText('Monthly price in dollars')).toBeVisible();
});
