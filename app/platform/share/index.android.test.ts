/*
 * Checks how shares end on Android with the share kit and the intent launcher mocked. Each test
 * sets what the kit answers, or lets it never answer, and looks at the result that callers get.
 * Where an answer is missing, fake timers and the captured `AppState` listener play the person's
 * return to the app.
 */
import { startActivityAsync } from 'expo-intent-launcher';
import { AppState, Linking } from 'react-native';
import Share from 'react-native-share';
import { shareSheet, shareTargets } from './index.android';

jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { open: jest.fn(), shareSingle: jest.fn(), isPackageInstalled: jest.fn() },
  Social: { Sms: 'sms', InstagramStories: 'instagramstories', Facebook: 'facebook', Instagram: 'instagram' },
}));

// By default the app for texts ends at once; single tests override this for one call.
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => ({ resultCode: 0 })) }));

const kit = jest.mocked(Share);
const text = { recipient: '', message: 'Hello', url: 'file:///a.png' };
const story = { appId: '1', attributionURL: 'https://lagunex.test', backgroundImage: 'file:///a.png' };

test.each([
  ['a text', () => shareTargets.textMessage(text)],
  ['a story', () => shareTargets.instagramStories(story)],
  ['a post', () => shareTargets.facebook({ message: 'Hello' })],
  ['a picture', () => shareTargets.instagram({ message: 'Hello', url: 'file:///a.png', type: 'image/png' })],
])('%s goes only to an app that is there; the kit would open the store', async (_what, share) => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL');
  kit.shareSingle.mockResolvedValue({ success: true, message: 'com.example' });
  // Sets both checks, because texts ask `canOpenURL` and the other targets ask
  // `isPackageInstalled`. So one table serves all four.
  const phoneHasIt = (isInstalled: boolean) => {
    canOpen.mockResolvedValue(isInstalled);
    kit.isPackageInstalled.mockResolvedValue({ isInstalled, message: '' });
  };

  phoneHasIt(false);
  expect(await share()).toEqual({ success: false, message: expect.stringContaining('phone') });
  expect(kit.shareSingle).not.toHaveBeenCalled();

  phoneHasIt(true);
  // The kit's "com.example" must not come through: a success carries an empty message.
  expect(await share()).toEqual({ success: true, message: '' });
  // Clears the calls too, or the next row would fail where it expects none.
  kit.shareSingle.mockReset();
});

test('a text without a picture begins with its numbers and all of its words', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const message = 'Join me:\nhttps://lagunex.test/?ref=A&r=g';
  // Without a `url` the text goes by the intent. Both numbers stay in one address, and the line
  // break and "&" survive because the words travel as an extra, not in the address.
  await shareTargets.textMessage({ recipient: '+12135550171;2135550172', message });
  expect(startActivityAsync).toHaveBeenCalledWith('android.intent.action.SENDTO', {
    data: 'smsto:+12135550171;2135550172',
    extra: { sms_body: message },
  });
});

test('a text whose end the kit has missed is over once the person is back, and holds up no other', async () => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const listen = jest.spyOn(AppState, 'addEventListener');
  // A promise that never settles is the end that the kit has missed.
  const begin = jest.mocked(startActivityAsync).mockReturnValueOnce(new Promise(() => {}));
  const first = shareTargets.textMessage({ recipient: '1', message: 'Hello' });
  // Lets the awaited `canOpenURL` finish, since the listener is added only after it.
  await jest.advanceTimersByTimeAsync(0);
  listen.mock.lastCall?.[1]('active');
  // Longer than the 1000 milliseconds that the code grants a late answer after the return.
  await jest.advanceTimersByTimeAsync(2000);
  expect(await first).toEqual({ success: true, message: '' });

  // The launcher still believes the first text is open. This code alone leads to the kit's
  // `shareSingle`; other errors are thrown on.
  begin.mockRejectedValueOnce(Object.assign(new Error(), { code: 'E_ACTIVITY_ALREADY_STARTED' }));
  kit.shareSingle.mockResolvedValue({ success: true, message: 'com.example' });
  const second = { recipient: '2', message: 'Hello again' };
  expect(await shareTargets.textMessage(second)).toEqual({ success: true, message: '' });
  expect(kit.shareSingle).toHaveBeenCalledWith({ ...second, social: 'sms' });
  jest.useRealTimers();
});

test('a sheet that was closed has nothing to explain', async () => {
  kit.open.mockResolvedValue({ success: false, message: 'CANCELED', dismissedAction: true });
  expect(await shareSheet.open({ message: 'Hello' })).toEqual({ success: false, message: '' });
  // With `failOnCancel` false the kit resolves for a closed sheet instead of rejecting.
  expect(kit.open).toHaveBeenCalledWith(expect.objectContaining({ message: 'Hello', failOnCancel: false }));
});

test('a sheet that the kit has forgotten is over soon after the person is back', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  kit.open.mockReturnValue(new Promise(() => {}));
  const ended = jest.fn();
  // Not awaited, as it can only settle once the timers below advance.
  shareSheet.open({ message: 'Hello' }).then(ended);

  listen.mock.lastCall?.[1]('background');
  // Ten minutes in the other app are no reason to give up; the wait counts from the return.
  await jest.advanceTimersByTimeAsync(600_000);
  expect(ended).not.toHaveBeenCalled();

  listen.mock.lastCall?.[1]('active');
  await jest.advanceTimersByTimeAsync(2000);
  // Unlike a text, a forgotten sheet counts as not shared.
  expect(ended).toHaveBeenCalledWith({ success: false, message: '' });
  jest.useRealTimers();
});
