import { getItemAsync, setItemAsync } from 'expo-secure-store';
import {
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmbeddedLaunch,
  isEmergencyLaunch,
  isEnabled,
  type Manifest,
  reloadAsync,
  manifest as runningManifest,
  runtimeVersion,
} from 'expo-updates';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import { restartPastLink } from '@/platform/restart/restartPastLink';
import { createInstallLedger } from './createInstallLedger';
import type { DownloadedUpdate, UpdateInfo, Updates } from './types';

/** What app.config.js put under `extra` when the update was published. */
function marksOf(manifest: Partial<Manifest>): { updateDescription?: string; isUpdateMandatory?: boolean } {
  return ('extra' in manifest && manifest.extra?.expoClient?.extra) || {};
}

const infoOf = (manifest: Partial<Manifest>): UpdateInfo => ({
  label: manifest.id ?? '',
  // The service offers only what was made for this runtime.
  appVersion: runtimeVersion ?? '',
  description: marksOf(manifest).updateDescription ?? '',
});

const ledger = createInstallLedger({ getItem: getItemAsync, setItem: setItemAsync }, () =>
  isEnabled && !isEmbeddedLaunch && !isEmergencyLaunch ? infoOf(runningManifest) : undefined,
);

/**
 * The kit checks every file against the SHA-256 in the manifest, and the manifest against the build's certificate,
 * if it was given one. It counts no bytes, and what it has fetched runs at the next start without a further step.
 */
async function download(): Promise<DownloadedUpdate> {
  const fetched = await fetchUpdateAsync();
  if (!fetched.isNew) throw new Error('The update is no longer offered');
  return { install: () => ledger.recordInstall(infoOf(fetched.manifest)) };
}

export const updates: Updates = {
  runningUpdate: ledger.running,
  latestUpdate: ledger.latest,

  async checkForUpdate() {
    if (!isEnabled) {
      logSwitchedOff('Updates', 'update service');
      return null;
    }
    const offer = await checkForUpdateAsync();
    if (!offer.isAvailable) return null;
    const info = infoOf(offer.manifest);
    return {
      ...info,
      isMandatory: marksOf(offer.manifest).isUpdateMandatory === true,
      failedInstall: await ledger.hasFailed(info.label),
      download,
    };
  },

  // Unlike a plain restart, this one changes over to the fetched scripts.
  restart: () => restartPastLink(() => reloadAsync()),
};
