import { listingById } from '../data/lookups';
import { createMarketplace } from '../marketplace';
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
