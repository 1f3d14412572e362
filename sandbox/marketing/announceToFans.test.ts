import { ListingStatus } from '../data/Listing';
import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { announceToFans } from './announceToFans';
import { addCode } from './promoCodes';

test('fans can hear from a host every Monday, also when it is earlier and an hour is lost to summer time', () => {
  const { world } = createMarketplace({ now: () => new Date('2031-03-01T12:00:00Z') });
  const pool = listingById(world, 1);
  const terms = { code: 'H-MONDAY', percentOff: 20, maxRedemptions: 9, redeemBy: new Date('2031-06-01') };
  const { id } = addCode(world, pool, terms);
  const announce = (at: string) => () => {
    const input = { promo_code_id: `${id}`, message: `Hello on ${at}`, group_types: ['repeat_guests'] };
    announceToFans(world, pool, input, new Date(at));
  };
  announce('2031-03-03T10:00:00-08:00')();
  expect(announce('2031-03-09T23:00:00-07:00')).toThrow(/once a week/);
  expect(announce('2031-03-10T09:30:00-07:00')).not.toThrow();
});

test.each<[keyof typeof ListingStatus, isOpen: boolean]>([
  ['Live', true],
  ['Paused', true],
  ['Deactivated', false],
  ['AwaitingApproval', false],
])('fans are only invited to a space that they can open: %s, %s', async (status, isOpen) => {
  const marketplace = createMarketplace({ now: () => new Date('2031-07-02T17:00:00Z') });
  const { world } = marketplace;
  const pool = listingById(world, 1);
  pool.status = ListingStatus[status];
  const redeemBy = new Date('2031-09-01');
  const { id } = addCode(world, pool, { code: 'H-HELLO', percentOff: 20, maxRedemptions: 9, redeemBy });
  const { data } = await ask<{ answer: { status: string; message: string | null } }>(
    marketplace,
    `mutation { answer: sendGroupMessage(data: { pool_id: 1, promo_code_id: "${id}", message: "Hello!",
      group_types: ["repeat_guests"] }) { status message } }`,
    { token: marketplace.signIn('host') },
  );
  expect(data?.answer.message).toBe(isOpen ? null : "Your fans can't open your space until it is listed.");
  expect(messagesOf(world).some(({ text }) => text === 'Hello!')).toBe(isOpen);
});
