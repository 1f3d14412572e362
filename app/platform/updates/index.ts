import { restart } from '@/platform/restart';
import { simulator } from '@/platform/simulator';
import { createLocalStorage } from '@/platform/storage/createLocalStorage';
import { createInstallLedger } from './createInstallLedger';
import { downloadVerified } from './downloadVerified';
import type { InstalledUpdate, UpdateInfo, Updates } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** Takes the place of whatever was installed. */
    runningUpdate: InstalledUpdate;
    /** The label of an update that crashes as it starts, and is rolled back. */
    crashingUpdate: string;
  }
}

type Offer = UpdateInfo & { isMandatory: boolean; packageSize: number; sha256: string };

// A page cannot swap its own scripts: an update that "runs" here is one that was verified and installed.
const ledger = createInstallLedger(createLocalStorage('lagunex.updates.'), ({ installed, previous }) =>
  installed?.label === simulator.get('crashingUpdate') ? previous : installed,
);

export const updates: Updates = {
  runningUpdate: async () => simulator.get('runningUpdate') ?? ledger.running(),
  latestUpdate: ledger.latest,

  async checkForUpdate() {
    // The sandbox that serves the page is its update service; component tests have neither.
    if (!globalThis.location?.origin) return null;
    const service = `${location.origin}/updates`;

    const response = await fetch(`${service}/latest`);
    if (!response.ok) throw new Error(`The update service answered with status ${response.status}`);
    const offer: Offer | null = await response.json();
    if (!offer || offer.label === (await updates.runningUpdate())?.label) return null;

    const { isMandatory, packageSize, sha256, ...info } = offer;
    return {
      ...info,
      isMandatory,
      packageSize,
      failedInstall: await ledger.hasFailed(info.label),
      async download(onProgress) {
        await downloadVerified(`${service}/packages/${sha256}`, sha256, onProgress);
        return { install: () => ledger.recordInstall(info) };
      },
    };
  },

  restart: () => restart(),
};
