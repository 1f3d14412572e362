import { createDeviceStore } from '@/core/stores/createDeviceStore';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { isRegion, Region } from './Region';

/** Holds the region in lower case, and outlives every sign-out. */
export const REGION_KEY = 'region';

type LocaleState = {
  /** Absent until `initialize` has found it. */
  region?: Region;
  setRegion(region: Region): void;
  isUS(): boolean;
  initialize(): Promise<void>;
};

export const useLocaleStore = createDeviceStore<LocaleState>((set, get) => ({
  setRegion: (region) => set({ region }),
  isUS: () => get().region === Region.US,
  async initialize() {
    const stored = await storage.getItem(REGION_KEY).catch(() => null);
    const candidates = [stored, device.country()].map((code) => code?.toUpperCase());
    set({ region: candidates.find(isRegion) ?? Region.US });
  },
}));

export const localeStore = useLocaleStore;

localeStore.subscribe(({ region }, previous) => {
  if (region && region !== previous.region) storage.setItem(REGION_KEY, region.toLowerCase()).catch(() => {});
});

/** In lower case, as in "au". Absent until start-up has stored one. */
export const getStoredRegion = async () => (await storage.getItem(REGION_KEY).catch(() => null)) ?? undefined;
