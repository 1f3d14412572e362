import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { type Environment, outcomeOf, startTool } from './processes';
import type { Progress } from './progress';
import { type JestFile, tallyJest } from './tally';
import { filesAt, root } from './workspace';

/** What jestReporter.js sends. */
type News = Failure | EndedFile;
type Failure = { file: string; title: string; error: string };
/** Several files may have been joined as one. */
type EndedFile = JestFile & { files: number };

/** `folders` are where the tests lie, for a count of their files. */
export async function runJest(folders: string[], args: string[], progress: Progress, env?: Environment) {
  const total = folders
    .flatMap((folder) => filesAt(path.join(root, folder)))
    .filter((file) => /\.test\.tsx?$/.test(file)).length;
  const ended: EndedFile[] = [];
  const countDone = () => ended.reduce((sum, { files }) => sum + files, 0);
  let failed = 0;

  const jest = startTool(
    'jest',
    [
      ...args,
      // Jest would leave a core to itself, which has next to nothing to do.
      '--maxWorkers=100%',
      '--ci',
      '--forceExit',
      `--reporters=${path.join(__dirname, 'jestReporter.js')}`,
    ],
    { ...env, NODE_ENV: 'test' },
    true,
  );
  jest.on('message', (news: News) => {
    if ('error' in news) {
      failed++;
      progress.fail(...describe(news));
    } else {
      ended.push(news);
    }
    progress.count(countDone(), total, failed);
  });
  const { ok, output } = await outcomeOf(jest);

  const missing = total - countDone();
  const tally = tallyJest(ended, ok && missing <= 0);
  const note = Object.entries(tally)
    .filter(([, count]) => count > 0)
    .map(([kind, count]) => `${count} ${kind}`)
    .join(', ');
  // What else Jest says matters only when it broke down.
  const accounts = ended.map(({ account = '' }) => account).join('');
  const said = ok ? `${missing} test files never ran.` : output;
  return { ...tally, note, output: stripVTControlCharacters(accounts) || said };
}

function describe({ file, title, error }: Failure) {
  const [message = ''] = error.replace(/^Error: /, '').split(/\n\s+at /);
  const [place] = error.match(new RegExp(`${file}:\\d+`)) ?? [file];
  return [message, `${place} ${title}`.trim()] as const;
}
