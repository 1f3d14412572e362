import { REGION_KEY } from '@/core/localization/localeStore';
import { storage } from '@/platform/storage';

export async function clearWithoutRegion() {
  const keys = await storage.getAllKeys();
  await Promise.all(keys.filter((key) => key !== REGION_KEY).map((key) => storage.removeItem(key)));
}
