import { storage } from '@/platform/storage';
import { REGION_KEY } from './localeStore';

/** In lower case, as in "au". Absent until start-up has stored one. */
export const getStoredRegion = async () => (await storage.getItem(REGION_KEY).catch(() => null)) ?? undefined;
