/*
 * Makes the phone refuse a text with an error that holds the recipient's number, and checks that
 * the person is told while the report leaves the number out.
 */
import { showError } from '@/core/toast/showError';
import { shareTargets } from '@/platform/share';
import { simulator } from '@/platform/simulator';
import { sendTextMessage } from './sendTextMessage';

jest.mock('@/core/toast/showError');

test('a text that the phone refuses is reported without the numbers of friends', async () => {
  const refusal = new Error('Nothing takes smsto:2135550112');
  jest.spyOn(shareTargets, 'textMessage').mockRejectedValue(refusal);
  expect(await sendTextMessage({ recipient: '2135550112', message: 'Join me' })).toBe(false);
  expect(showError).toHaveBeenCalled();

  const reports = simulator.calls('monitoring');
  // Without this, an empty list would pass the next check too.
  expect(reports).toHaveLength(1);
  expect(JSON.stringify(reports)).not.toContain('555');
});
