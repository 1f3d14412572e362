/*
 * Takes one store through several starts of the app. Each `startOn` is a new start, since a ledger
 * reads the store once and keeps the answer.
 */
import { createLocalStorage } from '@/platform/storage/createLocalStorage';
import { createInstallLedger } from './createInstallLedger';

const update = (label: string) => ({ label, appVersion: '2.132', description: '' });

test('an update that ran and then fell back is remembered, and the fallback is no first run', async () => {
  const storage = createLocalStorage('');
  const startOn = (label?: string) => createInstallLedger(storage, () => (label ? update(label) : undefined));

  await startOn().recordInstall(update('v1'));
  expect(await startOn('v1').running()).toMatchObject({ isFirstRun: true });

  const second = startOn('v1');
  await second.recordInstall(update('v2'));
  expect(await second.running()).toMatchObject({ label: 'v1', isFirstRun: false });
  expect(await second.latest()).toMatchObject({ label: 'v2', isPending: true });

  // This start leaves v2 as the last label run, so at the fallback only `previous`, still v1,
  // keeps v1 from counting as a first run.
  await startOn('v2').running();
  const fallback = startOn('v1');
  expect(await fallback.running()).toMatchObject({ label: 'v1', isFirstRun: false });
  expect(await fallback.latest()).toMatchObject({ label: 'v2', failedInstall: true });

  // The fallback has written v1 back as installed, so v2 is no longer the latest, but its label
  // stays among the failed ones.
  const later = startOn('v1');
  expect(await later.latest()).toMatchObject({ label: 'v1', failedInstall: false });
  expect([await later.hasFailed('v1'), await later.hasFailed('v2')]).toEqual([false, true]);
});
