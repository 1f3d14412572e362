import type { Storage } from '@/platform/storage/types';
import type { InstalledUpdate, UpdateInfo } from './types';

const KEY = 'install-ledger';
const FAILURES_KEPT = 10;

type Entries = {
  /** What should run at the next start. */
  installed?: UpdateInfo;
  /** What ran when that was installed. */
  previous?: UpdateInfo;
  lastRunLabel?: string;
  failedLabels?: string[];
};

/**
 * Tells first runs and rollbacks by comparing what was installed with what came up.
 * Its storage must lie apart from the app's, which is emptied when a session expires.
 */
export function createInstallLedger(
  storage: Pick<Storage, 'getItem' | 'setItem'>,
  findRunning: (entries: Entries) => UpdateInfo | undefined,
) {
  const save = (entries: Entries) => storage.setItem(KEY, JSON.stringify(entries));

  async function readStart() {
    const text = await storage.getItem(KEY).catch(() => null);
    const stored = parseEntries(text);
    const { installed, previous, lastRunLabel, failedLabels = [] } = stored;
    const update = findRunning(stored);
    const failed = installed?.label === update?.label ? undefined : installed;
    const isFirstRun = update?.label !== lastRunLabel && update?.label !== previous?.label;

    const entries: Entries = {
      installed: update,
      previous,
      lastRunLabel: update?.label,
      failedLabels: failed ? [...failedLabels, failed.label].slice(-FAILURES_KEPT) : failedLabels,
    };
    if (update || failed) await save(entries).catch(() => {});

    const running = update ? describe(update, { isFirstRun }) : null;
    return { entries, running, latest: failed ? describe(failed, { failedInstall: true }) : running };
  }

  // Read once, so that a first run stays one for every caller.
  let start: ReturnType<typeof readStart> | undefined;
  const thisStart = () => (start ??= readStart());

  return {
    running: async () => (await thisStart()).running,
    latest: async () => (await thisStart()).latest,
    hasFailed: async (label: string) => (await thisStart()).entries.failedLabels?.includes(label) ?? false,
    async recordInstall(update: UpdateInfo) {
      const state = await thisStart();
      await save({ ...state.entries, installed: update, previous: state.entries.installed });
      state.latest = describe(update, { isPending: true });
    },
  };
}

function describe(update: UpdateInfo, state: Partial<InstalledUpdate>): InstalledUpdate {
  return { ...update, isFirstRun: false, isPending: false, failedInstall: false, ...state };
}

function parseEntries(text: string | null): Entries {
  try {
    return { ...JSON.parse(text ?? '{}') };
  } catch {
    return {};
  }
}
