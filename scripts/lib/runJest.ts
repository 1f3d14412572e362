import { existsSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { type Environment, runTool } from './processes';
import { tallyJest } from './tally';
import { cacheFolder } from './workspace';

export async function runJest(name: string, args: string[], env?: Environment) {
  const reportFile = path.join(cacheFolder('reports'), `${name}-${process.pid}.json`);
  const { ok, output } = await runTool(
    'jest',
    [...args, '--ci', '--forceExit', '--json', `--outputFile=${reportFile}`],
    { ...env, NODE_ENV: 'test' },
  );
  const report = existsSync(reportFile) ? JSON.parse(readFileSync(reportFile, 'utf8')) : undefined;
  rmSync(reportFile, { force: true });

  const tally = tallyJest(report, ok);
  const note = Object.entries(tally)
    .filter(([, count]) => count > 0)
    .map(([kind, count]) => `${count} ${kind}`)
    .join(', ');
  // Jest's summary says every failure a second time.
  const failures = output.replace(/^PASS .*\n/gm, '').replace(/^Summary of all failing tests$.*/ms, '');
  return { ...tally, note, output: failures };
}
