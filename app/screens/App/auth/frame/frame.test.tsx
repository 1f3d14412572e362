/*
 * Tests the sign-in frame and the profile photo inside a rendered app: the back arrow, the loader,
 * and the photo with and without editing. Elements are mostly found by role and name, so the tests
 * also hold the components to what a screen reader would meet. Timers are faked for each test and
 * restored after it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { authId } from '@/domain/account/gate/authId';
import { simulator } from '@/platform/simulator';
import { ContinueButton } from './ContinueButton';
import { Layout } from './Layout';
import { ProfilePhoto } from './ProfilePhoto';

const Stack = createNativeStackNavigator();
/**
 * Each route shows this same step, so the header's arrow is present whichever one is on top.
 */
const Step = () => <Layout authSheetHeaderProps={{ left: 'Back' }} />;
const button = (name: string) => screen.getByRole('button', { name });

// These two stay real, so work queued through them still runs while the faked clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a double press on the arrow goes back by one step', async () => {
  const routes = [{ name: 'One' }, { name: 'Two' }, { name: 'Three' }];
  await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      {routes.map(({ name }) => (
        <Stack.Screen key={name} name={name} component={Step} />
      ))}
    </Stack.Navigator>,
  );
  // Puts all three routes on the stack at once, with the third in front.
  act(() => RootNavigation.reset({ index: 2, routes } as never));
  const arrow = button('Go back');
  // Both presses share one `act`, so the second reaches the same arrow before the screen has
  // changed. Three routes less one leaves two; a second step back would leave one.
  act(() => {
    fireEvent.press(arrow);
    fireEvent.press(arrow);
  });
  expect(RootNavigation.openRoutes()).toHaveLength(2);
});

test('nothing under the loader can be reached', async () => {
  await renderWithApp(
    <Layout loading>
      <ContinueButton />
    </Layout>,
  );
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  // The continue button is still passed as a child and the header is still on, so finding no
  // button by role shows that both are out of reach.
  expect(screen.queryByRole('button')).toBeNull();
});

test('a picture that cannot be edited is no control', async () => {
  await renderWithApp(<ProfilePhoto />);
  expect(screen.getByRole('img', { name: 'Profile picture' })).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('hands a chosen picture on, and tells of it', async () => {
  const track = watchEvents();
  // Fixes the ID that both events are expected to carry below.
  authId.current = null;
  const photo = { width: 800, height: 800, mime: 'image/png', size: 1000 };
  simulator.set({ pickedMedia: [{ ...photo, path: 'file:///me.png', data: 'bWU=' }] });
  const onUpdatePhoto = jest.fn();
  await renderWithApp(<ProfilePhoto allowEditing onUpdatePhoto={onUpdatePhoto} />);

  fireEvent.press(button('Add a picture'));
  await settleSheets();
  fireEvent.press(button('Upload from gallery'));
  await settleSheets();

  // The picker gave bare base64 data; it must arrive as a data address that starts with the
  // photo's own mime type.
  expect(onUpdatePhoto).toHaveBeenCalledWith('data:image/png;base64,bWU=', expect.objectContaining(photo));
  // Compares the whole list of calls, so a missing, extra or swapped event fails the test.
  expect(track.mock.calls).toEqual([
    ['userAccountInitiatedAddPhoto', { authId: null }],
    ['userAccountAddedPhotoSuccess', { photoFileExtension: 'image/png', photoFileSize: 1000, authId: null }],
  ]);
});
