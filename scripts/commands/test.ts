import { joinTests } from '../../testing/suites/joinTests';
import testFolders from '../../testing/suites/testFolders.json';
import { androidBundle, browserBundle, ensureBuilt } from '../lib/bundles';
import { provenChromium } from '../lib/chromium';
import { Problem } from '../lib/Problem';
import { showProgress } from '../lib/progress';
import { runJest } from '../lib/runJest';
import { conclude, PASSED, startStaticSteps, step } from '../lib/steps';

export async function test() {
  showProgress();

  // Getting a browser can take a while. Whoever can have none hears of it at once: nothing catches this.
  const chromium = provenChromium();

  // All that follows makes much that is soon forgotten, and Node would clear it away too often.
  process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --max-semi-space-size=64`;

  const staticSteps = startStaticSteps();
  await staticSteps.documents;

  let build: string | undefined;
  const steps = await Promise.all([
    ...staticSteps.all,
    step('Unit tests', async (progress) => {
      joinTests();
      const folders = Object.values(testFolders).flat();
      return runJest(folders, ['--ignoreProjects', 'journeys'], progress, { JOINED_TESTS: '1' });
    }),
    step('Android bundle', () => ensureBuilt(androidBundle).then(() => PASSED)),
    step('Browser build', async () => {
      build = await ensureBuilt(browserBundle);
      return PASSED;
    }),
  ]);

  // Last and alone: a journey is many processes, and by now all that others have made is there.
  const journeys = await step('Journeys', async (progress) => {
    const { executablePath } = await chromium;
    if (!build) throw new Problem('The journeys could not run without the browser build.');
    return runJest(['journeys'], ['--selectProjects', 'journeys'], progress, {
      JOINED_TESTS: '1',
      CHROMIUM_PATH: executablePath,
      JOURNEYS_BUILD: build,
    });
  });
  conclude([...steps, journeys]);
}
