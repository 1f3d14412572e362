import { Dice } from '../../sandbox/data/seed/Dice';
import type { DemoRole } from '../../sandbox/demoAccounts';
import { Course } from './Course';
import { setClock } from './clock';
import { hostSteps, incidents, topics } from './steps';
import type { Steps } from './steps/Step';

export interface Plan {
  role: DemoRole;
  /** The marketplace answers as the strictest server would. */
  isTerse: boolean;
  /** Each with its own chance, so that it goes the same way when others before it are left out. */
  steps: { name: string; seed: number }[];
}

const MONDAY_NOON = new Date('2027-06-21T19:00:00Z');

const HOSTS = 0.1;
const allSteps: Steps = Object.assign({}, hostSteps, incidents, ...topics);

/** Each name as often as it is to be drawn. */
const fillHat = (steps: Steps) =>
  Object.entries(steps).flatMap(([name, { weight }]) => Array<string>(weight).fill(name));

function pickSteps(dice: Dice): Steps {
  const chosen = [dice.pick(topics), dice.pick(topics)];
  return Object.assign({}, incidents, ...chosen);
}

export function planCourse(seed: number): Plan {
  const dice = new Dice(seed);
  const role = dice.chance(HOSTS) ? 'host' : 'guest';
  const hat = fillHat(role === 'host' ? hostSteps : pickSteps(dice));
  const steps = Array.from({ length: dice.between(5, 30) }, () => ({
    name: dice.pick(hat),
    seed: dice.between(0, 2 ** 31),
  }));
  return { role, isTerse: seed % 2 === 0, steps };
}

/** Gives what was not so in the end, and how it came about. */
export async function runCourse({ steps, ...situation }: Plan) {
  setClock(MONDAY_NOON);
  const course = new Course(situation);
  await course.begin();
  for (const { name, seed } of steps) {
    const at = course.log.length;
    const happened = await allSteps[name]?.take(course, new Dice(seed));
    if (happened) course.log.splice(at, 0, `  ${happened}`);
  }
  await course.end();
  return { lies: course.lies, log: course.log };
}

/** Leaves out every step without which the course still goes wrong. */
export async function shorten({ steps, ...situation }: Plan): Promise<Plan> {
  let shortest = steps;
  for (let size = Math.ceil(steps.length / 2); size > 0; size = size === 1 ? 0 : Math.ceil(size / 2)) {
    for (let at = 0; at < shortest.length; ) {
      const rest = shortest.toSpliced(at, size);
      if ((await runCourse({ ...situation, steps: rest })).lies.length > 0) shortest = rest;
      else at += size;
    }
  }
  return { ...situation, steps: shortest };
}
