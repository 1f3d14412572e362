/*
 * Checks the sentence and the bar position for the same tier, so that the words and the bar can't
 * drift apart.
 */
import type { GuestTier } from '@/domain/listing-guests/guestDocuments';
import { buildText } from './buildText';
import { rateEarnings } from './rateEarnings';

/**
 * The cast allows a partial tier: only the fields that the two functions read are given.
 */
const tier = (changes: Partial<GuestTier>) =>
  ({
    earningsText: 'You would earn {EARNINGS_AMOUNT} than Lagunexs nearby',
    isTopTenPerc: false,
    ...changes,
  }) as GuestTier;

// Gains are squeezed more than losses: 36 gives 50 + 3600 / 240 = 65, while -20 gives (-20 + 100)
// / 2 = 40. The top ten row has a negative percentage to show that it is ignored.
test.each<[said: string, progress: number, Partial<GuestTier>]>([
  ['You would earn 20% less than Lagunexs nearby', 40, { earningsPerc: -20 }],
  ['You would earn 36% greater than Lagunexs nearby', 65, { earningsPerc: 36 }],
  ['You would earn within the Top 10% nearby', 95, { earningsPerc: -5, isTopTenPerc: true }],
  ['That is on par with others', 55, { earningsPerc: 0, earningsText: 'That {EARNINGS_AMOUNT} with others' }],
  ['Earn more!', 75, { earningsPerc: 60, earningsText: 'Earn more!' }],
])('"%s" stands at %d%% of the bar', (said, progress, changes) => {
  expect(buildText(tier(changes)).strings.join('')).toBe(said);
  expect(rateEarnings(tier(changes)).progress).toBe(progress);
});
