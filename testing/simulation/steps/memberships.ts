/*
 * A guest buys, switches or leaves a membership, and the world is compared with what the app
 * claims. The watch functions must be called before the press: each notes the state at that moment
 * and returns a function that later judges what has changed. What the phone shows is read by look,
 * which asks only about the kind that goes on.
 */
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { invoicesOf } from '../../../sandbox/membership/invoices';
import { latestOf, runningOf } from '../../../sandbox/membership/Premium';
import type { Course } from '../Course';
import type { MembershipName } from '../phone/memberships';
import { inMoney } from '../sums';
import { holdTruth, type Knowledge, type Truth } from '../Wish';
import { buyOnce } from './buyOnce';
import type { Steps } from './Step';
import { OTHER_CARD } from './soldElsewhere';

/** As the app calls them. */
const NAMES: Record<MembershipName, string> = {
  REGULAR: 'monthly Premium membership',
  NIVLO: 'Nivlo Pass',
  SUMMER: 'Zerazi Ziro',
};

/** Returns a function that lists what the guest has been charged for memberships since this call. */
function watchInvoices({ world, guest }: Course) {
  // The count is kept so that invoices from before this call are skipped. With 7 at first and 9
  // later, only the last two are searched for the guest's own.
  const { length } = invoicesOf(world);
  return () =>
    invoicesOf(world)
      .slice(length)
      .filter(({ userId }) => userId === guest.id);
}

function watchJoining(course: Course, type: MembershipName): () => Truth {
  const findInvoices = watchInvoices(course);
  const findRecord = () => latestOf(course.world, course.guest.id, type);
  const before = findRecord();
  return () => {
    const invoices = findInvoices();
    const paid = invoices.find((invoice) => invoice.type === type);
    const latest = latestOf(course.world, course.guest.id);
    // A SUMMER membership counts without renewal, while the other kinds must be set to renew.
    const isMember = latest?.type === type && (type === 'SUMMER' || latest.autoRenewState === 'ENABLED');
    // Without an invoice it can still be true: what is left of an earlier membership may pay for all of it.
    if (!paid) return { isDone: isMember || findRecord() !== before ? undefined : false };
    // An invoice alone does not prove that this press worked. It must be the guest's latest since
    // the watch began, and the membership must not be on the other card. If one of these fails,
    // isDone is undefined, not false, but the sum is still reported.
    const isOwn = isMember && paid === invoices.at(-1) && latest.paymentSourceId !== OTHER_CARD;
    return { isDone: isOwn || undefined, sums: inMoney(paid.amount) };
  };
}

function watchLeaving({ world, guest }: Course): () => Truth {
  // Holds the record itself and not a copy, so a renewal switched off on it later is visible here.
  const left = latestOf(world, guest.id);
  return () => {
    const latest = latestOf(world, guest.id);
    // Whoever joins again gets another record.
    return { isDone: latest === left ? left?.autoRenewState === 'DISABLED' : undefined };
  };
}

function watchSwitch({ world, guest }: Course): () => Truth {
  const findNivlo = () => latestOf(world, guest.id, 'NIVLO');
  const before = findNivlo();
  return () => {
    // An unchanged record means no switch took place. A new one that still renews proves the
    // switch, and a new one with renewal off leaves it open.
    const latest = findNivlo();
    // It may have been cancelled since.
    return { isDone: latest === before ? false : latest?.autoRenewState === 'DISABLED' ? undefined : true };
  };
}

/** `isSo` is asked of the kind that goes on, if any. */
async function look({ phone }: Course, isSo: (type?: string) => boolean): Promise<Knowledge> {
  // No readable membership page is not a failure, only a lack of knowledge. A membership that will
  // not go on is passed as undefined, which is how leaving is recognised.
  const membership = await phone.readMembership();
  if (!membership) return 'it is unsure';
  return isSo(membership.goesOn ? membership.type : undefined) ? 'it is done' : 'it failed';
}

async function openOffer(course: Course, dice: Dice) {
  // REGULAR fills two of the four places, to come up more often than the others.
  const membership = dice.pick(['REGULAR', 'REGULAR', 'NIVLO', 'SUMMER'] as const);
  await course.phone.openMembershipOffer(membership);
  course.page = { membership };
}

export const membershipSteps: Steps = {
  'become a member': {
    weight: 4,
    async take(course, dice) {
      // An offer already open is used as it is, so a purchase that did not go through can be tried
      // again from the same page.
      if (!course.page.membership) await openOffer(course, dice);
      const { membership } = course.page;
      const price = course.phone.readMembershipPrice();
      // Compared with undefined because a price of 0 is valid and must still lead to a purchase.
      if (!membership || price === undefined) return undefined;
      const wish = await buyOnce(
        course,
        {
          name: `buy the ${NAMES[membership]}`,
          sums: inMoney(price),
          readTruth: watchJoining(course, membership),
          look: () => look(course, (type) => type === membership),
        },
        course.phone.buyMembership,
      );
      if (wish.knows === 'it is done') course.page = {};
      // It leaves no invoice, and a later one is not for this.
      if (price === 0) wish.readTruth = holdTruth(wish.readTruth);
      return `guest buys the ${membership} membership for ${inMoney(price)}`;
    },
  },
  'switch to the Nivlo Pass': {
    weight: 1,
    async take(course) {
      course.page = {};
      const { world, guest, phone } = course;
      // Only a running REGULAR membership can be traded. The page has been cleared by then, so an
      // offer opened earlier is dropped even if nothing follows.
      if (runningOf(world, guest.id)?.type !== 'REGULAR') return undefined;
      await course.ask(
        {
          name: 'switch to the Nivlo Pass',
          readTruth: watchSwitch(course),
          look: () => look(course, (type) => type === 'NIVLO'),
        },
        phone.switchToNivlo,
      );
      return 'guest trades the membership for a Nivlo Pass';
    },
  },
  'leave the membership': {
    weight: 2,
    async take(course) {
      course.page = {};
      const type = await course.phone.openMembershipCancellation();
      if (!type) return undefined;
      // The record is noted after the cancellation page has opened and before the press, so that
      // joining again later is told apart from leaving.
      const readTruth = watchLeaving(course);
      const wish = await course.ask(
        { name: 'leave the membership', readTruth, look: () => look(course, (renewing) => !renewing) },
        course.phone.cancelMembership,
      );
      wish.readTruth = holdTruth(readTruth);
      return `guest cancels the ${type} membership`;
    },
  },
};
