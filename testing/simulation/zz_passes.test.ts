/*
 * Plays COURSES random courses from seed FIRST on and writes its findings to stderr. Each plan is
 * drawn from its seed alone; one that ends in lies is shortened and run again for a brief log, and
 * a tally closes the run.
 */
import { Dice } from './Dice';
import { runCourse, shorten, type Plan } from './runCourse';
import { steps } from './steps';
const { FIRST = '1', COURSES = '100', MINE = '', TALK = '', SHOW = '4' } = process.env;
const mine = MINE.split(',').filter(Boolean);
/**
 * A step whose name contains a piece of MINE lies in the hat six times as often: weight 3 gives 18
 * entries. So the same seed draws another plan under another MINE.
 */
const hat = Object.entries(steps).flatMap(([name, { weight }]) =>
  Array<string>(mine.some((m) => name.includes(m)) ? weight * 6 : weight).fill(name));
function plan(seed: number): Plan {
  const dice = new Dice(seed);
  return Array.from({ length: dice.from(5, 30) }, () => ({ name: dice.pick(hat), seed: dice.from(0, 2 ** 31) }));
}
test('mine', async () => {
  const wrong: number[] = [];
  const seen = new Map<string, number>();
  const t = Date.now();
  const t0 = process.hrtime()[0];
  for (let seed = +FIRST; seed < +FIRST + +COURSES; seed++) {
    const { lies, log } = await runCourse(plan(seed));
    // Numbers and times become #, so that lines which differ only in those are counted as one.
    if (TALK) for (const line of log) { const k = line.replace(/\d[\d:.,TZ-]*/g, '#').slice(0, 130); seen.set(k, (seen.get(k) ?? 0) + 1); }
    if (lies.length === 0) continue;
    wrong.push(seed);
    if (wrong.length > +SHOW) continue;
    const short = await runCourse(await shorten(plan(seed)));
    process.stderr.write(`Course ${seed}\n${short.log.join('\n')}\n!! ${short.lies.join('\n!! ')}\n\n`);
  }
  for (const [k, n] of [...seen].sort((a, b) => b[1] - a[1]).slice(0, +TALK)) process.stderr.write(`${n}\t${k}\n`);
  process.stderr.write(`${wrong.length} wrong of ${COURSES}: ${wrong.slice(0, 40)}; ${process.hrtime()[0] - t0} s\n`);
}, 3_600_000);
