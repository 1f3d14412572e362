// Alone: it starts the app again and again, each time with modules of its own.
import { planCourse, runCourse, shorten } from './runCourse';

/** `npm run simulate` asks for others. */
const { SIMULATION_FIRST = '1', SIMULATION_COURSES = '80' } = process.env;
const SHOWN = 3;

/** The shortest way that still goes wrong. */
async function explain(seed: number) {
  const { log, lies } = await runCourse(await shorten(planCourse(seed)));
  return [`Course ${seed}:`, ...log, ...lies].join('\n');
}

test('whatever goes wrong on the way, what a guest was told is so', async () => {
  const wrong: string[] = [];
  const first = Number(SIMULATION_FIRST);
  for (let seed = first; seed < first + Number(SIMULATION_COURSES) && wrong.length < SHOWN; seed++) {
    const { lies } = await runCourse(planCourse(seed));
    if (lies.length > 0) wrong.push(await explain(seed));
  }
  if (wrong.length > 0) throw new Error(wrong.join('\n\n'));
}, 3_600_000);
