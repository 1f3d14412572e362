/*
 * Plays a sign-out and the next sign-in against a fake kit that holds a user and a switch. Its
 * wipe also switches it off, and then it has no cards, so the kit must be enabled again and the
 * user changed before cards are fetched.
 */
import { DeviceEventEmitter } from 'react-native';
import { engagement } from './index.android';

/**
 * Jest lets a mock factory use outside variables whose names begin with `mock`.
 */
const mockEmitter = DeviceEventEmitter;
const mockPhone = { user: 'former', isOn: true };

jest.mock('@/platform/isInBuild.android', () => ({ isInBuild: () => true }));
jest.mock('@braze/react-native-sdk', () => ({
  __esModule: true,
  default: {
    addListener: (event: string, listener: () => void) => mockEmitter.addListener(event, listener),
    changeUser(id: string) {
      mockPhone.user = id;
    },
    getContentCards: async () => (mockPhone.isOn ? [{ id: `for ${mockPhone.user}` }] : []),
    wipeData: () => Object.assign(mockPhone, { user: 'visitor', isOn: false }),
    enableSDK() {
      mockPhone.isOn = true;
    },
  },
}));

test('a forgotten user leaves the phone to visitors, and the next one gets their own cards at once', async () => {
  engagement.forgetUser();
  expect(mockPhone).toEqual({ user: 'visitor', isOn: true });

  const cards = new Promise((resolve) => engagement.onContentCardsUpdated(resolve));
  engagement.requestContentCardsRefresh('next');
  expect(await cards).toEqual({ cards: [{ id: 'for next' }] });
});
