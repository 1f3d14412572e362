/*
 * Tests an over-the-air update from the check that finds it to the start that follows its
 * installation, and the path where a person asks for it. The results are read from outside: logged
 * events, notices, stored keys and restarts. Two stored keys link one start to the next: the time
 * of the last update activity, from which the grace period runs, and the record of the attempt
 * that is pending. The clock starts at `NOW` in each test, so days and milliseconds come out
 * exact.
 */
import { AppState } from 'react-native';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';
import type { InstalledUpdate, OfferedUpdate } from '@/platform/updates/types';
import { performUserInitiatedUpdate } from './performUserInitiatedUpdate';
import { runStartBookkeeping } from './runStartBookkeeping';
import { UpdateChecker } from './UpdateChecker';

type Entry = { level: string; attributes: { codepush?: { evt: string } } };

const ACTIVITY = 'last_update_activity_timestamp';
const PENDING = 'pending_update_attempt';
const NOW = Date.parse('2026-07-20T12:00:00Z');
/**
 * What an installation logs when all goes well, in this order, whoever asked for it.
 */
const INSTALLATION = ['download_started', 'update_downloaded', 'install_started'];
const USER = { userId: '7', userEmail: 'maya@example.com' };
const V2 = { label: 'v2', appVersion: '2.132', description: 'Calmer water', failedInstall: false };

/**
 * Fractions work too: 6.999 days ago is some 86 seconds short of a full week.
 */
const daysAgo = (days: number) => new Date(NOW - days * 86_400_000).toISOString();
/**
 * Returns a function, so that the rejection arises when it is called. A promise rejected while a
 * table is being built would go unhandled.
 */
const fail = (message: string) => () => Promise.reject(new Error(message));
const notices = () => useTodayTabStore.getState().notifications;
/**
 * Other log entries are dropped, and the level is laid beside the event's own attributes so that
 * one object can be compared.
 */
const events = () =>
  simulator.calls('monitoring', 'log').flatMap(({ details }) => {
    const { level, attributes } = details as Entry;
    return attributes.codepush ? [{ level, ...attributes.codepush }] : [];
  });
const eventsNamed = (name: string) => events().filter(({ evt }) => evt === name);
/** The names of a check's events after it found an update. */
const decision = () =>
  events()
    .map(({ evt }) => evt)
    .filter((evt) => !['init', 'timer_reset', 'check_started', 'update_available'].includes(evt));

/**
 * Without an argument this offers an optional v2; null stands for no update. The offer holds for
 * later checks too, until the next one replaces it.
 */
function offer(changes: Partial<OfferedUpdate> | null = {}) {
  const download: OfferedUpdate['download'] = async (onProgress) => {
    // Equals `packageSize`, so the download reports itself complete.
    onProgress(900);
    return { install: async () => {} };
  };
  const update = changes && { ...V2, isMandatory: false, packageSize: 900, download, ...changes };
  return jest.spyOn(updates, 'checkForUpdate').mockResolvedValue(update);
}

/**
 * The work has already begun when it is passed in. Moving the clock by half a second lets its
 * timers fire before the result is awaited.
 */
async function finish<Result>(work: Promise<Result>) {
  await jest.advanceTimersByTimeAsync(500);
  return work;
}

/**
 * Makes a new checker for each call. Tests of what a checker remembers between checks pass their
 * own.
 */
const check = (daysDelay = 7, checker = new UpdateChecker()) =>
  finish(checker.check('mount', { daysDelay, daysDelaySource: 'backend' }));

/** The person returns to the app after ten minutes. */
async function comeBack() {
  const tell = (state: 'active' | 'background') => {
    // Tells each listener registered since the mocks were restored, as the mock of
    // `addEventListener` keeps them in its calls.
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  };
  tell('background');
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  tell('active');
  // Leaves a second for the restart that may follow the return.
  await jest.advanceTimersByTimeAsync(1000);
}

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  // These two stay real, so what is queued through them runs without the clock being moved.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.spyOn(updates, 'restart').mockResolvedValue();
  userStore.getState().updateUser({ id: USER.userId, email: USER.userEmail });
  useTodayTabStore.getState().reset();
  for (const key of await storage.getAllKeys()) await storage.removeItem(key);
  // Comes after the clean-up of the user, the notices and the storage, so that nothing logged by
  // it counts in a test.
  simulator.reset();
  // Has to follow the reset. With no stored activity the grace period runs from this date, which
  // is where the 3 elapsed days below come from.
  simulator.set({ firstInstallTime: daysAgo(3) });
});

describe('a check', () => {
  const DEFERRED = ['update_deferred', 'notification_shown'];
  const FORCED = ['update_force_install', ...INSTALLATION];

  // Each row gives the update, the delay in days, the last activity and the events expected. The
  // period is over at exactly 7 days, not just after. An update that was rolled back is left alone
  // even if it is mandatory or overdue, and an unreadable date leads to a notice, not to a forced
  // installation.
  test.each([
    ['a mandatory update', { isMandatory: true }, 7, daysAgo(0), ['update_mandatory', ...INSTALLATION]],
    ['a delay of 0', {}, 0, daysAgo(0), FORCED],
    ['just inside the grace period', {}, 7, daysAgo(6.999), DEFERRED],
    ['exactly at its end', {}, 7, daysAgo(7), FORCED],
    ['a damaged last activity', {}, 7, 'soon', ['baseline_missing', 'notification_shown']],
    [
      'a mandatory update that was rolled back',
      { isMandatory: true, failedInstall: true },
      7,
      daysAgo(0),
      [],
    ],
    ['an overdue update that was rolled back', { failedInstall: true }, 7, daysAgo(30), []],
  ])('decides on %s', async (_, update, daysDelay, lastActivity, expected: string[]) => {
    await storage.setItem(ACTIVITY, lastActivity);
    offer(update);
    await check(daysDelay);

    expect(decision()).toEqual(expected);
    expect(notices()).toHaveLength(expected.includes('notification_shown') ? 1 : 0);
    // Installing does not restart the app under the person's hands: that waits until they have
    // left and come back.
    expect(updates.restart).not.toHaveBeenCalled();
    await comeBack();
    expect(updates.restart).toHaveBeenCalledTimes(expected.includes('install_started') ? 1 : 0);
  });

  test('posts one notice, withdraws it with the update, and posts it again for the next', async () => {
    const checker = new UpdateChecker();
    offer();
    await check(7, checker);
    await check(7, checker);
    expect(eventsNamed('update_deferred')).toHaveLength(2);
    // The installation was 3 days ago and the delay is 7, so 4 days remain. The event shares its
    // attempt id with the notice, which lets a later request be traced to it.
    expect(eventsNamed('update_deferred')[0]).toEqual({
      level: 'info',
      evt: 'update_deferred',
      updateAttemptId: notices()[0]?.updateAttemptId,
      label: 'v2',
      daysDelay: 7,
      daysDelaySource: 'backend',
      daysElapsed: 3,
      daysElapsedRounded: 3,
      daysRemaining: 4,
      lastActivityAt: daysAgo(3),
      ...USER,
    });

    // Once nothing is on offer, the notice has to go, or it would invite to an update that is no
    // longer there.
    offer(null);
    await check(7, checker);
    expect(notices()).toEqual([]);

    offer({ label: 'v3' });
    await check(7, checker);
    expect(notices()).toMatchObject([{ key: 'update-installed', label: 'v3' }]);
  });

  test('gives the first start after a store upgrade a new grace period', async () => {
    // Thirty days would be long overdue. The changed binary version restarts the period, so the
    // update is deferred and not forced.
    await storage.setItem(ACTIVITY, daysAgo(30));
    await storage.setItem('last_known_binary_version', '2.131.0');
    offer();
    await check();

    expect(eventsNamed('timer_reset')).toMatchObject([
      { reason: 'binary_update', from: '2.131.0', to: '2.132.5' },
    ]);
    expect(decision()).toEqual(DEFERRED);
  });

  test('is dropped while another runs, but not after that one has failed', async () => {
    const checker = new UpdateChecker();
    // The failure serves the first call alone; later ones find no update.
    offer(null).mockImplementationOnce(fail('Offline'));
    // Both begin at once, and the second is dropped. The check after them shows that a failure
    // does not leave the checker busy for good.
    await Promise.all([check(7, checker), check(7, checker)]);
    expect(eventsNamed('check_started')).toHaveLength(1);
    expect(eventsNamed('check_failed')).toMatchObject([{ level: 'warn', error: 'Offline' }]);

    await check(7, checker);
    expect(eventsNamed('check_started')).toHaveLength(2);
  });

  test('installs nothing after a failed download', async () => {
    offer({ isMandatory: true, download: fail('Bad checksum') });
    await check();

    expect(decision()).toEqual(['update_mandatory', 'download_started', 'download_failed']);
    // A record left here would make the next start report an installation that never began.
    expect(await storage.getItem(PENDING)).toBeNull();
  });

  test('fetches an update once, and what comes before the restart takes its place', async () => {
    const checker = new UpdateChecker();
    offer({ isMandatory: true });
    await check(7, checker);
    // From here on the platform reports v2 as installed and waiting for a restart, so the second
    // check must not fetch it again.
    const waiting = { ...V2, isFirstRun: false, isPending: true };
    jest.spyOn(updates, 'latestUpdate').mockResolvedValue(waiting);
    await check(7, checker);
    offer({ isMandatory: true, label: 'v3' });
    await check(7, checker);
    expect(eventsNamed('install_started')).toMatchObject([{ label: 'v2' }, { label: 'v3' }]);

    await comeBack();
    // Two installations, yet one restart, which serves the later of them.
    expect(updates.restart).toHaveBeenCalledTimes(1);
  });

  test('installs although the storage is full', async () => {
    jest.spyOn(storage, 'setItem').mockImplementation(fail('Full'));
    offer({ isMandatory: true });
    await check();
    await comeBack();

    // The record of the attempt is lost, but the installation goes on: it matters more than its
    // bookkeeping.
    expect(eventsNamed('storage_write_failed')).toContainEqual(expect.objectContaining({ key: PENDING }));
    expect(updates.restart).toHaveBeenCalled();
  });
});

describe('the start', () => {
  const attempt = { updateAttemptId: 'a1', trigger: 'foreground' };
  // Available 4 seconds before `NOW`, which gives the `timeToInstallMs` of 4000 after a first run.
  const record = JSON.stringify({ ...attempt, label: 'v2', updateAvailableAt: new Date(NOW - 4000) });
  const installed = (changes: Partial<InstalledUpdate>) => ({
    ...V2,
    isFirstRun: false,
    isPending: false,
    ...changes,
  });
  const failed = installed({ failedInstall: true });
  const rollback = { evt: 'rollback_detected', level: 'error', failedLabel: 'v2' };

  // Each row gives the running update, the latest one and the outcome. No running update means the
  // built-in scripts. What tells a rollback from an app closed too early is a latest update marked
  // as failed.
  test.each([
    [
      'a first run',
      installed({ isFirstRun: true }),
      null,
      { evt: 'install_succeeded', label: 'v2', timeToInstallMs: 4000 },
    ],
    [
      'an app closed too early',
      null,
      null,
      { evt: 'install_incomplete', label: 'v2', reason: 'app_killed_before_restart' },
    ],
    ['a rollback to the built-in scripts', null, failed, { ...rollback, runningLabel: 'binary' }],
    [
      'a rollback to an earlier update',
      installed({ label: 'v1' }),
      failed,
      { ...rollback, runningLabel: 'v1' },
    ],
  ])('closes a pending attempt after %s', async (_, running, latest, outcome) => {
    await storage.setItem(PENDING, record);
    jest.spyOn(updates, 'runningUpdate').mockResolvedValue(running);
    jest.spyOn(updates, 'latestUpdate').mockResolvedValue(latest);
    await runStartBookkeeping();

    // A `timer_reset` may come earlier, so the last two count. `outcome` is spread after the
    // level, which lets a rollback turn "info" into "error".
    expect(events().slice(-2)).toEqual([
      { level: 'info', ...outcome, ...attempt, ...USER },
      expect.objectContaining({ evt: 'init', label: running?.label }),
    ]);
    expect(await storage.getItem(PENDING)).toBeNull();
    // A first run restarts the grace period now. Otherwise it runs from the first installation, 3
    // days ago.
    expect(await storage.getItem(ACTIVITY)).toBe(daysAgo(running?.isFirstRun ? 0 : 3));
  });

  test('clears away a damaged record and the keys of earlier versions, without a word', async () => {
    // Cut off in the middle, so it cannot be parsed. It must neither stop the start nor be
    // reported as an attempt.
    await storage.setItem(PENDING, '{"label');
    await storage.setItem('ota_update_first_seen_v1', '1');
    await runStartBookkeeping();

    expect(events()).toMatchObject([{ evt: 'timer_reset', reason: 'fresh_install' }, { evt: 'init' }]);
    expect(await storage.getAllKeys()).toEqual([ACTIVITY, 'last_known_binary_version']);
  });
});

describe("a user's request", () => {
  const trigger = 'user_initiated';

  test('installs what is on offer now, under the attempt of its notice', async () => {
    offer();
    // The notice spoke of v1, but v2 is on offer by now: v2 is installed, and the attempt id stays
    // that of the notice.
    expect(await finish(performUserInitiatedUpdate('a1', 'v1'))).toEqual({ success: true });

    const attempt = { updateAttemptId: 'a1', label: 'v2', trigger };
    expect(events()).toMatchObject(INSTALLATION.map((evt) => ({ evt, ...attempt, ...USER })));
    expect(eventsNamed('update_downloaded')).toMatchObject([{ downloadSizeBytes: 900 }]);
    // The time is that of the request itself, before the clock was moved on.
    expect(JSON.parse((await storage.getItem(PENDING)) ?? '')).toEqual({
      ...attempt,
      updateAvailableAt: daysAgo(0),
    });
  });

  // A failed download is logged under the label that the notice named, a failed installation under
  // that of the update fetched. The error's text reaches the caller in the result instead of being
  // thrown.
  test.each([
    ['No update available', null, { evt: 'user_update_no_update', expectedLabel: 'v1' }],
    ['Cut off', { download: fail('Cut off') }, { evt: 'download_failed', label: 'v1', trigger }],
    [
      'No room',
      { download: async () => ({ install: fail('No room') }) },
      { evt: 'install_failed', label: 'v2', trigger },
    ],
  ])('reports "%s"', async (error, update, event) => {
    offer(update);
    expect(await finish(performUserInitiatedUpdate('a1', 'v1'))).toEqual({ success: false, error });
    expect(events().at(-1)).toMatchObject(event);
    expect(updates.restart).not.toHaveBeenCalled();
  });
});
