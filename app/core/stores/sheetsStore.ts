import { storage } from '@/platform/storage';
import { createDeviceStore } from './createDeviceStore';
import { persistVersioned } from './persistVersioned';
import { userStore } from './userStore';

type FirstTimeSheet = { name: string; isDismissed: boolean };

/** The card of that name stays hidden until `expiresOn`. */
type SheetTimer = { name: string; expiresOn: Date };

/** The reservation whose expiry notice this user was shown first. */
type ExpirationNotice = { userId: string; reservationId: string; isDismissed: boolean };

type SheetsState = {
  firstTimeSheets: FirstTimeSheet[];
  firstTimeSheetsTimer: SheetTimer[];
  firstTimeExpirationShownArray: ExpirationNotice[];
  /** Not all wake-up cards had been pressed when this was last worked out. */
  showWakeUpBadge: boolean;
  showNewPromoCodeBadge: boolean;
  showFansMessageIntro: boolean;
  showAbandonCartPrompt: boolean;
  pushFirstTimeSheet(sheet: FirstTimeSheet): void;
  /** To draw from it, call it inside a selector: called in a component, its first answer is memoised. */
  isSheetDismissed(name: string): boolean | undefined;
  /** A timer that exists is kept, unless `replace` is true. */
  pushFirstTimeSheetTimer(timer: SheetTimer, replace?: boolean): void;
  pushFirstTimeExpirationShownArray(notice: ExpirationNotice): void;
  setShowWakeUpBadge(): void;
  setShowNewPromoCodeBadge(flag: boolean, userId: string): void;
  setShowFansMessageIntro(flag: boolean, userId: string): void;
  setShowAbandonCartPrompt(flag: boolean): void;
};

/** What has been seen, dismissed or snoozed on this device. It outlives sign-out: put the user's id in the name. */
export const useSheetsStore = createDeviceStore<SheetsState>((set, get) => ({
  firstTimeSheets: [],
  firstTimeSheetsTimer: [],
  firstTimeExpirationShownArray: [],
  showWakeUpBadge: true,
  showNewPromoCodeBadge: true,
  showFansMessageIntro: true,
  showAbandonCartPrompt: false,

  pushFirstTimeSheet(sheet) {
    const firstTimeSheets = upsert(get().firstTimeSheets, sheet, 'name');
    set({ firstTimeSheets, showWakeUpBadge: !hasAllWakeUpCards(firstTimeSheets) });
  },
  isSheetDismissed: (name) => get().firstTimeSheets.find((sheet) => sheet.name === name)?.isDismissed,
  pushFirstTimeSheetTimer(timer, replace = false) {
    const timers = get().firstTimeSheetsTimer;
    if (!replace && timers.some(({ name }) => name === timer.name)) return;
    set({ firstTimeSheetsTimer: upsert(timers, timer, 'name') });
  },
  pushFirstTimeExpirationShownArray: (notice) =>
    set({ firstTimeExpirationShownArray: upsert(get().firstTimeExpirationShownArray, notice, 'userId') }),

  setShowWakeUpBadge: () => set({ showWakeUpBadge: !isWakeUpViewed() }),
  setShowNewPromoCodeBadge(flag, userId) {
    storeFlag(`${userId}-pressed-promo-cta`, flag);
    set({ showNewPromoCodeBadge: flag });
  },
  setShowFansMessageIntro(flag, userId) {
    storeFlag(`${userId}-seen-fans-intro`, flag);
    set({ showFansMessageIntro: flag });
  },
  setShowAbandonCartPrompt: (showAbandonCartPrompt) => set({ showAbandonCartPrompt }),
}));

export const sheetsStore = useSheetsStore;
export const useSheetsStoreSelector = useSheetsStore;

export const sheetsStoreRestored = persistVersioned(sheetsStore, {
  key: 'sheets-store',
  revive: ({ firstTimeSheetsTimer: timers, ...others }) => ({
    ...others,
    ...(timers && {
      firstTimeSheetsTimer: timers.map((timer) => ({ ...timer, expiresOn: new Date(timer.expiresOn) })),
    }),
  }),
});

/** The sheet names of the three cards that invite the signed-in host to try marketing. */
export function getWakeUpKeys() {
  const userId = userStore.getState().user?.id ?? 'user';
  return {
    PromoCodes: `promos-codes-card-${userId}`,
    Deals: `promos-card-${userId}`,
    Fans: `fans-card-${userId}`,
  };
}

export function isWakeUpViewed(): boolean {
  return hasAllWakeUpCards(sheetsStore.getState().firstTimeSheets);
}

function hasAllWakeUpCards(sheets: FirstTimeSheet[]) {
  return Object.values(getWakeUpKeys()).every((key) =>
    sheets.some(({ name, isDismissed }) => name === key && isDismissed),
  );
}

// Always a new list: a compiled component would not notice a change made in place.
function upsert<Entry>(list: Entry[], entry: Entry, key: keyof Entry): Entry[] {
  const isSame = (each: Entry) => each[key] === entry[key];
  return list.some(isSame) ? list.map((each) => (isSame(each) ? entry : each)) : [...list, entry];
}

function storeFlag(key: string, flag: boolean) {
  storage.setItem(key, JSON.stringify(flag)).catch(() => {});
}
