import { existsSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { androidBundle, browserBundle, ensureBuilt } from '../lib/bundles';
import { chromiumOptions } from '../lib/chromium';
import { Problem } from '../lib/Problem';
import { type Environment, runTool } from '../lib/processes';
import { conclude, PASSED, startStaticSteps, step } from '../lib/steps';
import { tallyJest } from '../lib/tally';
import { cacheFolder } from '../lib/workspace';

export async function test() {
  // Installing a browser takes a while, so it begins now; a failure is the journeys' to report.
  const chromium = chromiumOptions();
  chromium.catch(() => {});

  // All that follows makes much that is soon forgotten, and Node would clear it away too often.
  process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --max-semi-space-size=64`;

  const staticSteps = startStaticSteps();
  await staticSteps.documents;

  let build: string | undefined;
  const steps = await Promise.all([
    ...staticSteps.all,
    step('Unit tests', () => runJest('unit', ['--ignoreProjects', 'journeys'], { COMPILE_AHEAD: '1' })),
    step('Android bundle', () => ensureBuilt(androidBundle).then(() => PASSED)),
    step('Browser build', async () => {
      build = await ensureBuilt(browserBundle);
      return PASSED;
    }),
  ]);

  // Last and alone: journeys watch the clock, and the bundlers take every core.
  const journeys = await step('Journeys', async () => {
    const { executablePath } = await chromium;
    if (!build) throw new Problem('The journeys could not run without the browser build.');
    return runJest('journeys', ['--selectProjects', 'journeys', '--maxWorkers=50%'], {
      CHROMIUM_PATH: executablePath,
      JOURNEYS_BUILD: build,
    });
  });
  conclude([...steps, journeys]);
}

async function runJest(name: string, args: string[], env?: Environment) {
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
