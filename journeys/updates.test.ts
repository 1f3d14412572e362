/*
 * Drives the app in a browser page through updates offered by a sandbox, and judges the outcome
 * mostly by the events the app logs. What is on offer is set either in the sandbox's data before
 * the app opens or over HTTP while it runs. A mandatory update is followed by waiting for its
 * install to start, then by a feigned ten minutes in the background, after which the app restarts.
 * That order matters: an absence that began earlier could end before there was anything to restart
 * into.
 */
import type { Page } from 'playwright-core';
import type { simulator } from '@/platform/simulator';
import { releasesOf } from '../sandbox/data/releases';
import type { Sandbox } from '../sandbox/startSandbox';
import { drawFrames } from './support/drawFrames';
import { openApp } from './support/openApp';
import { press, see } from './support/see';

/**
 * The field is optional because a page that is still starting may not have set it yet.
 */
type Phone = { lagunexSimulator?: typeof simulator };

/**
 * Gives `openApp` a step to run on the sandbox. Fields that are not named in `changes` keep their
 * values.
 */
const release = (changes: Partial<ReturnType<typeof releasesOf>>) => (sandbox: Sandbox) =>
  Object.assign(releasesOf(sandbox.marketplace.world), changes);

/**
 * Resolves when the sandbox answers, so awaiting it puts the change ahead of the next step.
 */
const control = (sandbox: Sandbox, name: string, body: object) =>
  fetch(`${sandbox.url}/control/${name}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

const NOW = '2026-07-20T12:00:00-07:00';

/** Only then does the app restart without being asked. */
async function returnAfterTenMinutes(page: Page, clock: { advance(ms: number): Promise<void> }) {
  // The callback runs in the page and cannot see `state` from here, so it is handed over as an
  // argument.
  const turn = (state: string) =>
    page.evaluate((visibility) => {
      // The property must stay configurable: the second turn defines it again, which would
      // otherwise throw.
      Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
      // Defining the property fires nothing by itself, so listeners have to be told.
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await turn('hidden');
  // 600,000 ms have to pass between the two turns, while the page still counts as hidden.
  await clock.advance(10 * 60_000);
  await turn('visible');
}

/** Waits, also through a restart, until the running app has logged this event. */
async function logged(page: Page, name: string) {
  // Polls until the result is truthy. With no simulator yet, or no such event, the chain gives
  // undefined and the wait goes on.
  const found = await page.waitForFunction(
    (evt) =>
      (globalThis as Phone).lagunexSimulator
        ?.calls('monitoring', 'log')
        .map(
          ({ details }) => (details as { attributes?: { codepush?: { evt: string } } }).attributes?.codepush,
        )
        .find((event) => event?.evt === evt),
    name,
  );
  // Copies the event out of the page, so that it can be compared here.
  return found.jsonValue();
}

test('an optional update is announced, and installed from its notice', async () => {
  const { page } = await openApp({ as: 'guest', before: release({ update: { label: 'v2' } }) });
  // At once, since it leaves after some seconds, however busy the phone still is.
  await page.getByRole('button', { name: /App Update Available 📱/ }).dispatchEvent('click');
  await press(page, /Tap to restart/);
  await press(page, 'Restart app');

  expect(await logged(page, 'install_succeeded')).toMatchObject({ label: 'v2', trigger: 'user_initiated' });
  // The store's saved state must stop mentioning v2; having no saved state at all passes too.
  await page.waitForFunction(() => !localStorage.getItem('lagunex.storage.today-tab-store')?.includes('v2'));
});

test('a package that does not match its checksum is never installed', async () => {
  const update = { label: 'v2', mandatory: true, damaged: true };
  const { page } = await openApp({ before: release({ update }) });

  expect(await logged(page, 'download_failed')).toMatchObject({ error: expect.stringMatching('checksum') });
  // The next start shows what is really installed: its `init` event must not carry the damaged
  // label.
  await page.reload();
  expect(await logged(page, 'init')).not.toMatchObject({ label: 'v2' });
});

test('an update that was rolled back is left alone, and its successor is taken', async () => {
  const { page, sandbox, clock } = await openApp({
    now: NOW,
    simulator: { crashingUpdate: 'v2' },
    before: release({ update: { label: 'v2', mandatory: true } }),
  });
  await logged(page, 'install_started');
  await returnAfterTenMinutes(page, clock);
  expect(await logged(page, 'rollback_detected')).toMatchObject({
    failedLabel: 'v2',
    runningLabel: 'binary',
  });
  // Counts the requests the present document has made under this path. A restart loads a new
  // document, and the count begins at zero again.
  const asked = (path: string) =>
    page.evaluate(
      (part) => performance.getEntriesByType('resource').filter(({ name }) => name.includes(part)).length,
      `/updates/${path}`,
    );
  // No packages may be fetched, but zero proves nothing before the app has asked what is latest.
  // The 30 frames after that give a download time to begin.
  while (!(await asked('latest'))) await drawFrames(page, 1);
  await drawFrames(page, 30);
  expect(await asked('packages')).toBe(0);

  await control(sandbox, 'update', { label: 'v3', mandatory: true });
  await returnAfterTenMinutes(page, clock);
  await logged(page, 'install_started');
  await returnAfterTenMinutes(page, clock);
  // Coming back to the app is the trigger here, unlike the pressed button of the first test, which
  // logs `user_initiated`.
  expect(await logged(page, 'install_succeeded')).toMatchObject({ label: 'v3', trigger: 'foreground' });
});

test('an app below the minimum version stays blocked after a visit to the store', async () => {
  const { page } = await openApp({
    before: (sandbox) => control(sandbox, 'app-version', { minimumVersion: '2.140.0' }),
  });
  // Answers for the store with an empty page, so the visit needs no network.
  await page.context().route('https://play.google.com/**', (request) => request.fulfill({ body: '' }));
  await see(page, 'Update Required');
  await press(page, 'Update');

  expect(await logged(page, 'store_redirect')).toMatchObject({
    currentVersion: '2.132.5',
    minimumVersion: '2.140.0',
  });
  await see(page, 'Update Required');
});
