/*
 * Replaces both the text message sheet and Linking with spies, so that nothing is really opened,
 * and tells by their calls where an address went.
 */
import { Linking } from 'react-native';
import { shareTargets } from '@/platform/share';
import { links } from './index.android';

test('a text is begun with all of its link, and other addresses are opened as they are', async () => {
  const write = jest.spyOn(shareTargets, 'textMessage').mockResolvedValue({ success: true, message: '' });
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // Unencoded, the & in this link would end the body parameter early.
  const message = 'Get $10!\nhttps://lagunex.test/referral?ref=A1&r=g';

  await links.open(`sms:?body=${encodeURIComponent(message)}`);
  expect(write).toHaveBeenCalledWith({ recipient: '', message });
  expect(open).not.toHaveBeenCalled();

  await links.open('geo:34,-118');
  expect(open).toHaveBeenCalledWith('geo:34,-118');
});
