import { REGION_KEY } from '@/core/localization/localeStore';
import { emptyPersistedStores } from '@/core/stores/persist';
import { storage } from '@/platform/storage';

/** Wipes the device after a sign-out: all that is stored, and the persisted stores in memory with it. */
export async function clearWithoutRegion() {
  emptyPersistedStores();
  const keys = await storage.getAllKeys();
  await Promise.all(keys.filter((key) => key !== REGION_KEY).map((key) => storage.removeItem(key)));
}
