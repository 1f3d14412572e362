import { isProduction } from '@/core/config';
import { getAccessToken } from '@/core/session/accessToken';
import { createDeviceStore } from '@/core/stores/createDeviceStore';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { forgetFormerRegion } from './forgetFormerRegion';
import { isRegion, Region } from './Region';
import { serverOf } from './serverOf';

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
    const [stored, isFree] = await Promise.all([storage.getItem(REGION_KEY).catch(() => null), mayMove()]);
    const known = [stored, device.country()].map((code) => code?.toUpperCase()).filter(isRegion);
    const region = (isFree ? known.at(-1) : known[0]) ?? Region.US;
    if (known[0] && serverOf(known[0]) !== serverOf(region)) await forgetFormerRegion();
    set({ region });
  },
}));

/** An account is at home in one marketplace. A test build stays in the one that its menu has chosen. */
const mayMove = async () => isProduction && !(await getAccessToken());

export const localeStore = useLocaleStore;

localeStore.subscribe(({ region }, previous) => {
  if (region && region !== previous.region) storage.setItem(REGION_KEY, region.toLowerCase()).catch(() => {});
});

/** In lower case, as in "au". Absent until start-up has stored one. */
export const getStoredRegion = async () => (await storage.getItem(REGION_KEY).catch(() => null)) ?? undefined;
