/*
 * Changes passes and memberships without this phone: hosts reprice or pause a pass, and the guest
 * buys one or joins or leaves the membership elsewhere. Host moves go straight to changePass, the
 * guest's go through the marketplace as mutations. Those purchases are paid with OTHER_CARD, the
 * mark by which they can be recognised later.
 */
import type { HostPass } from '../../../sandbox/data/Pass';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { ask } from '../../../sandbox/engine/ask';
import { latestOf } from '../../../sandbox/membership/Premium';
import { prices } from '../../../sandbox/membership/terms';
import { changePass } from '../../../sandbox/passes/changePass';
import type { Course } from '../Course';
import { someListing } from './places';

/** Tells what the guest has paid for on another phone from what they asked for on this one. */
export const OTHER_CARD = 'card_1_mc';

const somePass = ({ world }: Course, dice: Dice): HostPass => {
  const listingId = someListing(dice);
  // Drafts are left out. Each listing needs at least one other pass, or there is nothing to pick
  // from.
  return dice.pick(world.passes.filter((pass) => pass.listingId === listingId && pass.state !== 'DRAFT'));
};

function priceAnew(course: Course, dice: Dice) {
  const current = somePass(course, dice);
  const ownPrice = dice.pick([9900, 14900]);
  // The pass that comes back can have another id than the one passed in, so the log names both.
  // Prices are in cents, 9900 being $99.
  const { pass } = changePass(course.world, current, { ownPrice }, new Date());
  return `host asks $${ownPrice / 100} for pass ${current.id}, which is ${pass.id} now`;
}

function startOrPause(course: Course, dice: Dice) {
  const pass = somePass(course, dice);
  // Any state other than ACTIVE leads to ACTIVE, so two turns on an active pass pause it and start
  // it again.
  const state = pass.state === 'ACTIVE' ? 'INACTIVE' : 'ACTIVE';
  changePass(course.world, pass, { state }, new Date());
  return `host makes pass ${pass.id} ${state}`;
}

/** As the guest, on another phone. */
const askAsGuest = ({ marketplace }: Course, mutation: string, variables: object) =>
  ask(marketplace, mutation, { token: marketplace.signIn('guest'), variables: { ...variables } });

async function buyPassElsewhere(course: Course, dice: Dice) {
  const pass = somePass(course, dice);
  // The id is sent as a string, though the world keeps it as a number.
  const input = { passId: String(pass.id), paymentSourceId: OTHER_CARD };
  await askAsGuest(
    course,
    'mutation ($input: PurchasePassInput!) { purchaseFullPass(input: $input) { __typename } }',
    { input },
  );
  return `guest buys pass ${pass.id} on another phone`;
}

async function joinOrLeaveElsewhere(course: Course) {
  const { world, guest } = course;
  const latest = latestOf(world, guest.id);
  // Only a membership that renews itself is cancelled. One that no longer does is renewed below,
  // and a guest without any starts one.
  if (latest?.autoRenewState === 'ENABLED') {
    await askAsGuest(
      course,
      'mutation ($id: Int!) { cancelPremium(id: $id, reason: "Other") { premium { id } } }',
      { id: latest.id },
    );
    return 'guest cancels the membership on another phone';
  }
  const way = latest ? 'renewPremium' : 'startPremium';
  // A returning member keeps their earlier type, a new one gets REGULAR. The expected price is
  // looked up by that type, so the two have to stay together.
  const type = latest?.type ?? 'REGULAR';
  const input = { type, paymentSourceId: OTHER_CARD, expectedPriceCents: prices[type].current };
  await askAsGuest(course, `mutation ($input: PremiumInput!) { ${way}(input: $input) { __typename } }`, {
    input,
  });
  return `guest becomes a ${type} member on another phone`;
}

/** What becomes of passes and memberships without this phone. */
export const sellElsewhere = (course: Course, dice: Dice) =>
  dice.pick([priceAnew, startOrPause, buyPassElsewhere, joinOrLeaveElsewhere])(course, dice);
