import { availableParallelism } from 'node:os';
import { generateTypes } from '../lib/generateTypes';
import { Problem } from '../lib/Problem';
import { runTool } from '../lib/processes';

/** Starting a process takes as long as some courses. */
const BATCH = 250;

/** `npm run simulate 20000 500` runs 20,000 courses, from number 500 on. */
export async function simulate() {
  const [count = 1000, first = 1] = process.argv.slice(3).map(Number);
  if (!(count > 0 && first > 0)) throw new Problem('Say how many courses, and from which number on.');
  await generateTypes();

  const end = first + count;
  let next = first;
  let wrong = 0;
  async function work() {
    while (next < end) {
      const [from, until] = [next, Math.min(next + BATCH, end)];
      next = until;
      const { ok, output } = await runBatch(from, until - from);
      if (!ok) wrong++;
      console.log(ok ? `${from} to ${until - 1}: all is so.` : output);
    }
  }
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  if (wrong > 0) throw new Problem('Some were told what is not so.');
}

const runBatch = (first: number, count: number) =>
  runTool('jest', ['testing/simulation/simulation.test', '--selectProjects', 'app', '--ci', '--forceExit'], {
    NODE_ENV: 'test',
    // Each course makes much that is soon forgotten, and Node would clear it away too often.
    NODE_OPTIONS: '--max-semi-space-size=64',
    SIMULATION_FIRST: String(first),
    SIMULATION_COURSES: String(count),
  });
