/*
 * Takes the phone's `updates` through whole starts of the app, with the kit and the secure store
 * mocked. `startApp` loads the module anew with the constants of that start, while
 * `mockPhone.stored` outlives it, so what one start records the next one reads. `offer` sets what
 * the kit finds and fetches, and `install` goes all the way from the check to the restart.
 */
import type { Updates } from './types';

const EMBEDDED = { isEmbeddedLaunch: true, manifest: { id: 'built-in' } };
/** The kit's last resort knows of no manifest, and does not count as built in. */
const EMERGENCY = { isEmergencyLaunch: true };

const v1 = publish('v1', { updateDescription: 'Calmer water', isUpdateMandatory: false });
const v2 = publish('v2', { isUpdateMandatory: true });

/**
 * Jest lifts `jest.mock` above the other code, and lets its factories use outer variables only if
 * their names begin with `mock`.
 */
const mockPhone = { start: {}, stored: new Map<string, string>() };
const mockKit = { checkForUpdateAsync: jest.fn(), fetchUpdateAsync: jest.fn(), reloadAsync: jest.fn() };

// The factory runs again after each reset of the modules. The start's own constants come after the
// defaults, and so replace them.
jest.mock('expo-updates', () => ({
  isEnabled: true,
  isEmbeddedLaunch: false,
  isEmergencyLaunch: false,
  manifest: {},
  runtimeVersion: '2.132',
  ...mockPhone.start,
  ...mockKit,
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockPhone.stored.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockPhone.stored.set(key, value),
}));

/**
 * The marks lie as deep as `marksOf` looks for them, under `extra.expoClient.extra`.
 */
function publish(id: string, extra: object) {
  return { id, extra: { expoClient: { extra } } };
}

/** The kit's constants are those of one start. */
function startApp(start: object): Updates {
  mockPhone.start = start;
  // Without this, `require` would give back the module of the start before, whose ledger has
  // already read the store.
  jest.resetModules();
  return require('./index.android').updates;
}

function offer(manifest: object) {
  mockKit.checkForUpdateAsync.mockResolvedValue({ isAvailable: true, manifest });
  mockKit.fetchUpdateAsync.mockResolvedValue({ isNew: true, manifest });
}

async function install(updates: Updates) {
  const update = await updates.checkForUpdate();
  const downloaded = await update?.download(() => {});
  await downloaded?.install();
  await updates.restart();
  return update;
}

test('an update is offered, installed and run, and the next one, which crashes, is known for it', async () => {
  const first = startApp(EMBEDDED);
  expect(await first.runningUpdate()).toBeNull();
  offer(v1);
  expect(await install(first)).toMatchObject({
    label: 'v1',
    appVersion: '2.132',
    description: 'Calmer water',
    isMandatory: false,
    failedInstall: false,
  });
  expect(await first.latestUpdate()).toMatchObject({ label: 'v1', isPending: true });

  const second = startApp({ manifest: v1 });
  expect(await second.runningUpdate()).toMatchObject({ label: 'v1', isFirstRun: true });
  offer(v2);
  expect(await install(second)).toMatchObject({ label: 'v2', description: '', isMandatory: true });
  expect(mockKit.reloadAsync).toHaveBeenCalledTimes(2);

  // Nothing counts as running in this start, so v2, which the store has as installed, is taken for
  // failed.
  const third = startApp(EMERGENCY);
  expect(await third.runningUpdate()).toBeNull();
  expect(await third.latestUpdate()).toMatchObject({ label: 'v2', failedInstall: true });
  expect(await third.checkForUpdate()).toMatchObject({ label: 'v2', failedInstall: true });
});

test('nothing is offered where the service has nothing, and a withdrawn update is not installed', async () => {
  const updates = startApp(EMBEDDED);
  mockKit.checkForUpdateAsync.mockResolvedValue({ isAvailable: false });
  expect(await updates.checkForUpdate()).toBeNull();

  offer(v1);
  const update = await updates.checkForUpdate();
  // The update is withdrawn between the check and the download, which has to reject before there
  // is anything to install.
  mockKit.fetchUpdateAsync.mockResolvedValue({ isNew: false });
  await expect(update?.download(() => {})).rejects.toThrow('no longer offered');
});

test('a build without an update service runs no update, and asks for none', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const updates = startApp({ isEnabled: false });
  expect([await updates.runningUpdate(), await updates.checkForUpdate()]).toEqual([null, null]);
  // `mockKit` is one object for the whole file, so this holds only once the calls of the tests
  // before are cleared.
  expect(mockKit.checkForUpdateAsync).not.toHaveBeenCalled();
  // The running update comes from the ledger without a word; the warning is the check's.
  expect(warn).toHaveBeenCalledTimes(1);
});

test('the restart into an update notes the link that has opened the app', async () => {
  const updates = startApp(EMBEDDED);
  const initialLink = 'lagunex://lagunex.test/invite';
  // Required only now, after the reset: an import at the top would belong to an older set of
  // modules than `updates` does.
  require('@/platform/simulator').simulator.set({ initialLink });
  await updates.restart();
  expect(await require('@/platform/restart/restartPastLink').takeLinkBeforeRestart()).toBe(initialLink);
});
