import { addGuestPass } from '../../passes/addGuestPass';
import { pricePass } from '../../passes/pricePass';
import { userById } from '../lookups';
import type { GuestPass, HostPass } from '../Pass';
import type { World } from '../World';

/** The guest bought a month of the pass then, at its full price and with their first card. */
export const holdPass = (
  world: World,
  pass: HostPass,
  guestId: number,
  start: Date,
  rest: Partial<GuestPass> = {},
): GuestPass =>
  addGuestPass(world, {
    guestId,
    passId: pass.id,
    start,
    hoursLeft: pass.hoursPerMonth,
    paid: pricePass(pass, start).total,
    paymentSourceId: userById(world, guestId).cards[0]?.id ?? null,
    ...rest,
  });
