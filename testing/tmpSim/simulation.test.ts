/*
 * Runs one course for each seed and fails with the list of seeds whose course ended in lies, each
 * of which can be replayed through SIMULATION_SEED.
 */
import { planCourse, runCourse, shorten } from './runCourse';

const first = Number(process.env.SIMULATION_SEED ?? 1);
const count = Number(process.env.SIMULATION_COURSES ?? 100);

test('whatever happens, what a person was told is so', async () => {
  const wrong = [];
  const before = process.cpuUsage();
  for (let seed = first; seed < first + count; seed++) {
    const plan = planCourse(seed);
    const { lies } = await runCourse(plan);
    if (lies.length === 0) continue;
    wrong.push(seed);
    // Shortening runs a course many times over, so only the first three get it. Later ones still
    // count.
    if (wrong.length > 3) continue;
    const short = await runCourse(await shorten(plan));
    process.stderr.write(`Course ${seed}\n${short.log.join('\n')}\n${short.lies.join('\n')}\n\n`);
  }
  process.stderr.write(
    `${wrong.length} wrong: ${wrong.slice(0, 30)}; ${Math.round(process.cpuUsage(before).user / 1000 / count)} ms each\n`,
  );
  expect(wrong).toEqual([]);
}, 3_600_000);
