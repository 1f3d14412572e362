import { invoicesOf } from '../../../sandbox/membership/invoices';
import { latestOf } from '../../../sandbox/membership/Premium';
import type { Course } from '../Course';
import type { Dice } from '../Dice';
import type { MembershipName } from '../phone/memberships';
import { inMoney } from '../sums';
import type { Knowledge, Truth } from '../Wish';
import { buyOnce } from './buyOnce';
import type { Steps } from './Step';
import { OTHER_CARD } from './soldElsewhere';

/** As the app calls them. */
const NAMES: Record<MembershipName, string> = {
  REGULAR: 'monthly Premium membership',
  NIVLO: 'Nivlo Pass',
};

/** What the guest has paid for memberships since. */
function watchInvoices({ world, guest }: Course) {
  const { length } = invoicesOf(world);
  return () =>
    invoicesOf(world)
      .slice(length)
      .filter(({ userId }) => userId === guest.id);
}

function watchJoining(course: Course, type: MembershipName): () => Truth {
  const findInvoices = watchInvoices(course);
  return () => {
    const invoices = findInvoices();
    const paid = invoices.find((invoice) => invoice.type === type);
    const latest = latestOf(course.world, course.guest.id);
    const isMember = latest?.type === type && latest.autoRenewState === 'ENABLED';
    if (!paid) return { isDone: isMember ? undefined : false };
    const isOwn = isMember && paid === invoices.at(-1) && latest.paymentSourceId !== OTHER_CARD;
    return { isDone: isOwn || undefined, sums: inMoney(paid.amount) };
  };
}

function watchLeaving(course: Course): () => Truth {
  const findInvoices = watchInvoices(course);
  return () => {
    const hasJoinedAgain = findInvoices().length > 0;
    const isOver = latestOf(course.world, course.guest.id)?.autoRenewState === 'DISABLED';
    return { isDone: hasJoinedAgain ? undefined : isOver };
  };
}

async function look({ phone }: Course, isSo: (type?: string) => boolean): Promise<Knowledge> {
  const membership = await phone.readMembership();
  if (!membership) return 'it is unsure';
  return isSo(membership.isRenewing ? membership.type : undefined) ? 'it is done' : 'it failed';
}

async function openOffer(course: Course, dice: Dice) {
  const membership = dice.pick(['REGULAR', 'REGULAR', 'NIVLO'] as const);
  await course.phone.openMembershipOffer(membership);
  course.page = { membership };
}

export const membershipSteps: Steps = {
  'become a member': {
    weight: 4,
    async take(course, dice) {
      if (!course.page.membership) await openOffer(course, dice);
      const { membership } = course.page;
      const price = course.phone.readMembershipPrice();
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
      return `guest buys the ${membership} membership for ${inMoney(price)}`;
    },
  },
  'leave the membership': {
    weight: 2,
    async take(course) {
      course.page = {};
      const type = await course.phone.openMembershipCancellation();
      if (!type) return undefined;
      await course.ask(
        {
          name: 'leave the membership',
          readTruth: watchLeaving(course),
          look: () => look(course, (renewing) => !renewing),
        },
        course.phone.cancelMembership,
      );
      return `guest cancels the ${type} membership`;
    },
  },
};
