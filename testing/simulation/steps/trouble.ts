/*
 * Upsets the line between phone and marketplace: a coming request goes wrong or is overtaken, the
 * network drops and returns, the app restarts, or time passes. Trouble is only set on course.line
 * here, and it strikes during a later request.
 */
import type { Dice } from '../../../sandbox/data/seed/Dice';
import type { Course } from '../Course';
import type { Trouble } from '../Line';
import { happen } from './others';
import type { Steps } from './Step';

const FAILURES: Trouble[] = [
  { is: 'lost' },
  { is: 'late' },
  { is: 'failed' },
  { is: 'refused' },
  { is: 'sent twice' },
  { is: 'broken', when: 'on its way' },
  { is: 'broken', when: 'on its way back' },
];

const overtake = (course: Course, dice: Dice): Trouble => ({
  is: 'overtaken',
  // The happening runs when the line calls this, not when the trouble is set. One that finds
  // nothing to do is still logged.
  by: async () => void course.log.push(`    meanwhile: ${(await happen(course, dice)) ?? 'nothing'}`),
});

export const troubleSteps: Steps = {
  'trouble ahead': {
    weight: 6,
    async take(course, dice) {
      const trouble = dice.chance(0.2) ? overtake(course, dice) : dice.pick(FAILURES);
      course.line.trouble = trouble;
      // With 1 spared, one request gets through first and the second is hit.
      course.line.spared = dice.chance(0.3) ? 1 : 0;
      const which = course.line.spared ? 'second' : 'next';
      return `the ${which} request will be ${trouble.is}${trouble.is === 'broken' ? ` ${trouble.when}` : ''}`;
    },
  },
  'the network goes': {
    weight: 1,
    async take({ line }) {
      if (!line.isOpen) return undefined;
      line.isOpen = false;
      return 'the network goes';
    },
  },
  'the network is back': {
    weight: 4,
    async take({ line, phone }) {
      // Opening a line that is already open is no step, so it isn't logged.
      if (line.isOpen) return undefined;
      line.isOpen = true;
      await phone.wait(10_000);
      return 'the network is back';
    },
  },
  'restart the app': {
    weight: 1,
    async take(course) {
      await course.restart();
      return 'guest starts the app again';
    },
  },
  'time passes': {
    weight: 2,
    async take({ phone }, dice) {
      const minutes = dice.pick([1, 5, 60]);
      await phone.wait(minutes * 60_000);
      return `${minutes} minutes pass`;
    },
  },
};
