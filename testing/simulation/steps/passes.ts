/*
 * Lets the guest use, look at, buy and return passes, and checks each purchase or refund against
 * the world. The watchers note how things stand before the press and return a function that
 * compares this with the state at a later call, so they have to be created before the request goes
 * out. They answer undefined where the world can't tell this purchase or refund from another one.
 * What the phone shows is read apart from that, through its list of own passes.
 */
import { type GuestPass, isKept, type PaidMonth } from '../../../sandbox/data/Pass';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import type { Course } from '../Course';
import { inMoney } from '../sums';
import type { Knowledge, Truth } from '../Wish';
import { nameOf, someVisit } from './booking';
import { buyOnce } from './buyOnce';
import { someListing } from './places';
import type { Steps } from './Step';
import { OTHER_CARD } from './soldElsewhere';

const passNameOf = ({ world }: Course, passId: number) => world.passes.find(({ id }) => id === passId)?.name;

/**
 * A pass holds its current month in its own fields and the earlier ones in pastMonths. While it is
 * PENDING its own fields don't count as a paid month.
 */
const monthsOf = ({ state, ...held }: GuestPass): PaidMonth[] =>
  state === 'PENDING' ? held.pastMonths : [held, ...held.pastMonths];

/** Whether the guest has bought that pass since. On another phone doesn't count. */
function watchPass({ world, guest }: Course, passId: number): () => Truth {
  const findOwn = () => world.guestPasses.filter(({ guestId }) => guestId === guest.id);
  const findMonths = () =>
    findOwn()
      .flatMap(monthsOf)
      .filter((month) => month.passId === passId);
  // Looks for a kept pass with this id, however it was come by, whereas findMonths looks at the
  // paid months.
  const hasIt = () => findOwn().some((held) => held.passId === passId && isKept(held));
  const isPaidElsewhere = () =>
    findOwn().some((held) => held.passId === passId && held.paidWith === OTHER_CARD);
  const hadIt = hasIt();
  // Months are told apart by their start. With June known from before, a purchase that adds July
  // leaves only July as bought.
  const before = new Set(findMonths().map(({ start }) => start.getTime()));
  return () => {
    const bought = findMonths().filter(({ start }) => !before.has(start.getTime()));
    const [month] = bought;
    // Who has it already, perhaps by a booking that it began with, can't buy it.
    if (!month) return { isDone: hadIt || hasIt() ? undefined : false };
    // Two new months can't be traced to one press, a cancelled one no longer shows a plain
    // purchase, and one paid with the other card may not be from this phone. In these cases isDone
    // stays undefined.
    const isUndone = bought.length > 1 || month.cancellation !== null || isPaidElsewhere();
    return { isDone: isUndone ? undefined : true, sums: inMoney(month.paid) };
  };
}

async function lookFor({ phone }: Course, passId: number): Promise<Knowledge> {
  const own = await phone.readOwnPasses();
  // A list that can't be read says nothing about the pass, so it must not count as a failure.
  if (!own) return 'it is unsure';
  return own.includes(passId) ? 'it is done' : 'it failed';
}

async function openPass(course: Course, dice: Dice) {
  const listingId = someListing(dice);
  const door = dice.pick(['listing', 'renewal'] as const);
  const passId = await course.phone.openPass(listingId, door, dice.between(0, 2));
  // Replaces the whole page, so a visit or plan from an earlier step is gone. passId may be
  // undefined, and buying then has nothing to go on.
  course.page = { passId };
  return `guest looks at pass ${passId ?? '–'} of ${listingId} (${door})`;
}

/** Whether that month has been given back. */
function watchRefund({ world, guest }: Course, id: number): () => Truth {
  const find = () => world.guestPasses.find((held) => held.id === id);
  // Remembers which month is to be refunded, since a renewal can move it to pastMonths. The
  // comparison below is by identity, so the start has to be carried along as the same value.
  const start = find()?.start;
  return () => {
    const held = find();
    const month = held && [held, ...held.pastMonths].find((each) => each.start === start);
    // Where the month isn't found the sum is 0 and isDone is false. Credits count towards the
    // refund: 1500 paid and 500 in credits make 2000.
    const { paid = 0, creditsUsed = 0, cancellation } = month ?? {};
    // Who has bought it again since can't tell any more.
    const isBoughtAgain = world.guestPasses.some(
      (each) => each.guestId === guest.id && each.passId === held?.passId && isKept(each),
    );
    const isRefunded = !!cancellation?.isRefunded;
    // Only a refund followed by a new purchase is unclear. Without a refund the answer is a firm
    // false, even if the guest has a kept pass.
    return {
      isDone: isRefunded && isBoughtAgain ? undefined : isRefunded,
      sums: inMoney(paid + creditsUsed),
    };
  };
}

/** Its bank wants a word with the owner first. */
const CAREFUL_CARD = { last4: '3184', id: 'card_1_careful', isDefault: false };

function findCarefulCard({ guest }: Course) {
  const [card] = guest.cards;
  // Copies the first card and then overrides its last4, id and isDefault, so the order of the
  // spreads matters. The check on the id keeps it from being added twice.
  if (card && !guest.cards.some(({ id }) => id === CAREFUL_CARD.id))
    guest.cards.push({ ...card, ...CAREFUL_CARD });
  return CAREFUL_CARD.id;
}

export const passSteps: Steps = {
  'open a checkout with a pass': {
    weight: 4,
    async take(course, dice) {
      const { phone } = course;
      const visit = someVisit(dice);
      const passes = await phone.loadPassesFor(visit.listingId, visit, dice.chance(0.7));
      await phone.openCheckout({ ...visit, ...passes });
      course.page = { visit };
      const price = phone.readPrice();
      // An upsell means that the checkout starts a new pass. Otherwise the log names the guest's
      // own pass, or a dash where there is none.
      const begun = passes.upsellPassInfo?.hostPass.id;
      const pass = begun ? `begins pass ${begun} with` : `uses pass ${passes.guestPass?.id ?? '–'} for`;
      return `guest ${pass} ${nameOf(visit)}: ${price === undefined ? 'no price' : inMoney(price)}`;
    },
  },
  'look at a pass': { weight: 2, take: openPass },
  'buy a pass': {
    weight: 5,
    async take(course, dice) {
      // Undefined where a pass is already on the page. Then the log line says that the guest goes
      // on, and if there is no price the step returns undefined.
      const opened = course.page.passId ? undefined : await openPass(course, dice);
      const { passId } = course.page;
      if (dice.chance(0.2)) await course.phone.applyCreditsToPass(true);
      // Read after the credits may have been applied, as this is the sum that the purchase is held
      // to.
      const price = course.phone.readPassPrice();
      if (!passId || price === undefined) return opened;

      // The careful card is added while this list is built, so the guest has it whichever method
      // is picked. The visa card is twice as likely as each of the others.
      const method = dice.pick(['card_1_visa', 'card_1_visa', 'google-pay', findCarefulCard(course)]);
      const answer = dice.pick(['approve', 'approve', 'approve', 'cancel', 'decline'] as const);
      const wish = await buyOnce(
        course,
        {
          name: `buy ${passNameOf(course, passId)} (${passId})`,
          sums: inMoney(price),
          readTruth: watchPass(course, passId),
          look: () => lookFor(course, passId),
        },
        () => course.phone.payForPass(method, answer),
      );
      // The next screen has taken its place.
      if (wish.knows === 'it is done') course.page = {};
      return `${opened ?? 'guest goes on'}, and buys pass ${passId} for ${inMoney(price)} with ${method} (${answer})`;
    },
  },
  'give a pass back': {
    weight: 2,
    async take(course, dice) {
      const { phone } = course;
      const pass = await phone.findRefundablePass(dice.between(0, 2));
      if (!pass) return undefined;
      const { id, passId, refund } = pass;
      // The reverse of lookFor: a pass that is still among the guest's own means that giving it
      // back has failed.
      const look = async (): Promise<Knowledge> => {
        const own = await phone.readOwnPasses();
        if (!own) return 'it is unsure';
        return own.includes(passId) ? 'it failed' : 'it is done';
      };
      await course.ask(
        { name: `give back ${id}`, sums: inMoney(refund), readTruth: watchRefund(course, id), look },
        () => phone.cancelPass(id),
      );
      return `guest gives pass ${passId} back for ${inMoney(refund)}`;
    },
  },
};
