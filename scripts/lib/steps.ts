/*
 * Runs pieces of work as titled steps, prints a line as each ends and sums them all up at the end.
 * A step starts as soon as it is made, so the static checks run side by side, except that type
 * checks wait for the generated document types. Failures travel as results, not as exceptions, and
 * their full output is kept until the conclusion.
 */
import { inspect } from 'node:util';
import { findFolderCircles, readAppSources } from './folderCircles';
import { generateTypes } from './generateTypes';
import { Problem } from './Problem';
import { writePhoneFiles } from './phoneFiles';
import { type Outcome, runTool } from './processes';
import { beginWork, type Progress } from './progress';
import { sum, type Tally } from './tally';
import { bold, dim, green, red } from './terminal';

type Result = Tally & { output?: string; note?: string };
type Step = Result & { title: string };

export const PASSED: Result = { passed: 1, failed: 0 };

/**
 * A whole tool run counts as one, and its output is dropped if it passed.
 */
const countAsOne = ({ ok, output }: Outcome): Result => (ok ? PASSED : { passed: 0, failed: 1, output });

/** Prints one line when the work ends. Never rejects: work that throws has failed. */
export async function step(title: string, work: (progress: Progress) => Promise<Result>): Promise<Step> {
  const startedAt = performance.now();
  const progress = beginWork(title);
  const result = await work(progress).catch((error): Result => {
    // A Problem carries its own output and message to show; other errors are printed with their
    // stack.
    const output = error instanceof Problem ? `${error.output}\n\n${error.message}` : inspect(error);
    return { passed: 0, failed: 1, output };
  });
  // Work that ends leaves the progress display before its line is printed, and its duration is
  // remembered only after a pass.
  progress.end(!result.failed);
  const seconds = `${((performance.now() - startedAt) / 1000).toFixed(1)} s`.padStart(7);
  const mark = result.failed ? red('✗') : green('✓');
  console.log(`${mark} ${title.padEnd(28)}${dim(seconds)}  ${result.note ?? ''}`.trimEnd());
  // This shows nothing if the work has already reported a failure of its own.
  if (result.failed && result.output) progress.fail(result.output);
  return { ...result, title };
}

/** Documents, types and lint: what both `check` and `test` ask of the code without running it. */
export function startStaticSteps() {
  // This promise is shared: both type checks await the same run.
  const documents = step('Documents fit the schema', () => generateTypes().then(() => PASSED));
  const types = async (title: string, project: string, prepare?: () => void): Promise<Step> => {
    // Without the documents' types, every file that uses them would be at fault.
    if ((await documents).failed) return { title, passed: 0, failed: 0 };
    return step(title, async () => {
      // Inside the step, so that an error in preparing fails this step and does not reject.
      prepare?.();
      return countAsOne(await runTool('tsc', ['-p', project]));
    });
  };
  const lint = step('Lint and format', () =>
    runTool('biome', ['check', '--error-on-warnings', '--max-diagnostics=none']).then(countAsOne),
  );
  // `documents` is also given on its own, for a caller that must wait for it alone.
  return {
    documents,
    all: [
      documents,
      types('Types, browser', 'tsconfig.json'),
      types('Types, Android', 'tsconfig.android.json', writePhoneFiles),
      lint,
      step('Folders import one way', checkFolders),
    ],
  };
}

async function checkFolders() {
  const circles = findFolderCircles(readAppSources()).map((circle) => circle.join('\n'));
  // The advice is there even without circles, but a passing result leaves the output out.
  const output = [...circles, 'Move what both need down into app/domain, or pass it through a slot.'].join(
    '\n\n',
  );
  return countAsOne({ ok: circles.length === 0, output });
}

/** Prints all that the failed steps said, then the count, and sets the exit status. */
export function conclude(steps: Step[]) {
  for (const { title, failed, output = '' } of steps) {
    if (failed) console.log(`\n${bold(red(`── ${title} ──`))}\n\n${output.trim()}`);
  }
  const { passed, failed } = sum(steps);
  console.log(`\n${passed} passed, ${failed} failed`);
  // Setting the status, not calling exit(), lets pending output be written first.
  process.exitCode = failed ? 1 : 0;
}
