/*
 * Stores two keys, opens the debug menu by a long press on a tab's label, and deletes keys through
 * its dialogs. Both the list on the screen and the storage itself are checked, since either could
 * change without the other.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { storage } from '@/platform/storage';
import { DebugTabButton } from './DebugTabButton';
import { LagunexDebugProvider } from './LagunexDebugProvider';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function longPressLastTab() {
  await storage.setItem('fcmToken', 'a-secret');
  await storage.setItem('utm_params', '{}');
  await renderWithApp(
    <LagunexDebugProvider>
      <DebugTabButton>
        <Text>Profile</Text>
      </DebugTabButton>
    </LagunexDebugProvider>,
  );
  await fireEventAsync(screen.getByText('Profile'), 'longPress');
}

async function openMenu() {
  await longPressLastTab();
  await screen.findByText('fcmToken');
}

// Puts back removeItem and isProduction, so that a test that replaces one doesn't affect the next.
afterEach(() => jest.restoreAllMocks());

test('a key is deleted only after "Yes", and the header deletes them all', async () => {
  await openMenu();
  // The list names the key but must not show its value.
  expect(screen.queryByText(/a-secret/)).toBeNull();

  press('Delete fcmToken');
  press('Cancel');
  expect(await storage.getItem('fcmToken')).toBe('a-secret');

  press('Delete fcmToken');
  expect(screen.getByText('Delete fcmToken?')).toBeOnTheScreen();
  press('Yes');
  await waitFor(() => expect(screen.queryByText('fcmToken')).toBeNull());
  expect(await storage.getAllKeys()).toContain('utm_params');

  press('Storage keys (touch to remove all)');
  await screen.findByText('Nothing is stored.');
  expect(await storage.getAllKeys()).toEqual([]);
});

test('a key that cannot be removed stays in the list', async () => {
  await openMenu();
  // Only one removal fails.
  jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('Disk is busy'));

  press('Delete fcmToken');
  press('Yes');
  await screen.findByText('Error removing key, try again');
  press('OK');
  expect(screen.getByText('fcmToken')).toBeOnTheScreen();
});

test('in a production build a long press does nothing', async () => {
  jest.replaceProperty(require('@/core/config'), 'isProduction', true);
  await longPressLastTab();
  // Waits 300 ms for the menu and expects the search to fail. A check made at once could pass
  // before a slow menu had appeared.
  await expect(screen.findByText('Active Region', {}, { timeout: 300 })).rejects.toThrow();
});
