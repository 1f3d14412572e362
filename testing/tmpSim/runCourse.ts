import { Course } from './Course';
import { setClock } from './clock';
import { Dice } from './Dice';
import { steps } from './steps';

/** A step and its own chance, so that it goes the same way when others before it are left out. */
export type Plan = { name: string; seed: number }[];

const MONDAY_NOON = new Date('2027-06-21T19:00:00Z');

const hat = Object.entries(steps).flatMap(([name, { weight }]) => Array<string>(weight).fill(name));

export function planCourse(seed: number): Plan {
  const dice = new Dice(seed);
  return Array.from({ length: dice.from(5, 30) }, () => ({
    name: dice.pick(hat),
    seed: dice.from(0, 2 ** 31),
  }));
}

/** Gives what was not so in the end, and how it came about. */
export async function runCourse(plan: Plan) {
  setClock(MONDAY_NOON);
  const course = new Course();
  await course.begin();
  for (const { name, seed } of plan) {
    const at = course.log.length;
    const happened = await steps[name]?.take(course, new Dice(seed));
    if (happened) course.log.splice(at, 0, `  ${happened}`);
  }
  await course.end();
  return { lies: course.lies, log: course.log };
}

/** Leaves out every step without which the course still goes wrong. */
export async function shorten(plan: Plan): Promise<Plan> {
  let shortest = plan;
  for (let size = Math.ceil(plan.length / 2); size > 0; size = size === 1 ? 0 : Math.ceil(size / 2)) {
    for (let at = 0; at < shortest.length; ) {
      const rest = shortest.toSpliced(at, size);
      if ((await runCourse(rest)).lies.length > 0) shortest = rest;
      else at += size;
    }
  }
  return shortest;
}
