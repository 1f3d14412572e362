import { createUserStore } from '@/core/stores/createUserStore';
import { userStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';

const KEYS = {
  navDismissed: 'host-pro-tab-nav-badge-dismissed-',
  promoteDismissed: 'host-pro-promote-badge-dismissed-',
  hostingGuideDismissed: 'host-pro-hosting-guide-badge-dismissed-',
} as const;

type Badge = keyof typeof KEYS;

/** What is not yet read for this user is null. */
type BadgesState = Record<Badge, boolean | null> & {
  loadedFor?: string;
  /** Reads what is stored for the signed-in user, unless that has begun already. */
  loadOnce(): void;
  resetForHydrate(): void;
  hydrateFromStorage(): Promise<void>;
  dismissNavBadge(): void;
  dismissPromoteBadge(): void;
  dismissHostingGuideBadge(): void;
};

const UNREAD = { navDismissed: null, promoteDismissed: null, hostingGuideDismissed: null };
const getUserId = () => userStore.getState().user?.id;

/** The marks of what is new to a host under `proTab`. On the device, each user keeps what they have dismissed. */
export const useHostProTabBadgesStore = createUserStore<BadgesState>((set, get) => {
  function dismiss(badge: Badge) {
    const userId = getUserId();
    if (!userId || get()[badge]) return;
    set({ [badge]: true });
    storage.setItem(KEYS[badge] + userId, 'true').catch(() => {});
  }

  return {
    ...UNREAD,
    loadOnce() {
      const loadedFor = getUserId() ?? '';
      if (get().loadedFor === loadedFor) return;
      set({ loadedFor });
      get().resetForHydrate();
      void get().hydrateFromStorage();
    },
    resetForHydrate: () => set(UNREAD),
    async hydrateFromStorage() {
      const userId = getUserId();
      if (!userId) {
        set({ navDismissed: true, promoteDismissed: true, hostingGuideDismissed: true });
        return;
      }
      const isStored = async (badge: Badge) => (await storage.getItem(KEYS[badge] + userId)) === 'true';
      const stored = await Promise.all([
        isStored('navDismissed'),
        isStored('promoteDismissed'),
        isStored('hostingGuideDismissed'),
      ]).catch(() => null);
      if (!stored || getUserId() !== userId) return;

      // What was dismissed meanwhile stays so.
      const [nav, promote, guide] = stored;
      set((now) => ({
        navDismissed: now.navDismissed || nav,
        promoteDismissed: now.promoteDismissed || promote,
        hostingGuideDismissed: now.hostingGuideDismissed || guide,
      }));
    },
    dismissNavBadge: () => dismiss('navDismissed'),
    dismissPromoteBadge: () => dismiss('promoteDismissed'),
    dismissHostingGuideBadge: () => dismiss('hostingGuideDismissed'),
  };
});

export const hostProTabBadgesStore = useHostProTabBadgesStore;
