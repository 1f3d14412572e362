/*
 * Signs the guest out and back in, either at rest or in the middle of a payment. Both steps need
 * an open line, and empty the page before signing out.
 */
import type { Course } from '../Course';
import { pay } from './booking';
import type { Steps } from './Step';

/** What was asked for before is not told by a message any more. */
async function signIn({ marketplace, phone, wishes }: Course) {
  await phone.signIn(marketplace.signIn('guest'));
  wishes.expectNoMessages();
}

export const sessionSteps: Steps = {
  'sign out and in again': {
    weight: 1,
    async take(course) {
      if (!course.line.isOpen) return undefined;
      course.page = {};
      await course.phone.signOut();
      await signIn(course);
      return 'guest signs out, and in again';
    },
  },
  'sign out while paying': {
    weight: 1,
    async take(course) {
      const { line, phone } = course;
      if (!line.isOpen) return undefined;
      // Makes the phone leave while the payment's request is under way.
      line.trouble = { is: 'overtaken', by: async () => phone.leave() };
      const isPaid = await pay(course, () => phone.payByCard('card_1_visa', 1));
      // Cleared whether or not a payment was made, so that it can't strike a later request.
      line.trouble = undefined;
      if (!isPaid) return undefined;
      course.page = {};
      await phone.signOut();
      await signIn(course);
      return 'guest pays, signs out meanwhile, and in again';
    },
  },
};
