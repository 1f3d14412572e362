/*
 * Checks that the build's LIVE setting picks the site, and the invite mode the letter, in a
 * referral link.
 */
import { config } from '@/core/config';

const invite = { referralCode: 'MAYA1', inviteSource: 'text', userId: '7' } as const;

test.each([
  ['true', 'friends', 'https://live.test/referral?ref=MAYA1&r=g'],
  ['false', 'hosts', 'https://staging.test/referral?ref=MAYA1&r=h'],
] as const)('a build whose LIVE is "%s" sends %s to its own site', (LIVE, inviteMode, address) => {
  const sites = { REFERRAL_SITE_LIVE: 'https://live.test', REFERRAL_SITE_STAGING: 'https://staging.test' };
  // The site is chosen once, when the module loads. Each case therefore clears the module
  // registry, mocks the config and only then requires the module.
  jest.resetModules();
  jest.doMock('@/core/config', () => ({ config: { ...config, ...sites, LIVE } }));
  const { generateReferralLink } =
    require('./generateReferralLink') as typeof import('./generateReferralLink');
  expect(generateReferralLink({ ...invite, inviteMode })).toBe(
    `${address}&utm_source=text&utm_medium=referral&utm_campaign=7`,
  );
});
