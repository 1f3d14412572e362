import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import type { RootStackParamList } from '@/core/navigation/routes';
import { createUserStore } from './createUserStore';
import { persistSnapshot } from './persistSnapshot';

export type AppView = 'guest' | 'host';
export type UserLocation = { 'x-geo-lat': number | null; 'x-geo-long': number | null; error?: true };
export type RootNavigationRef = NavigationContainerRefWithCurrent<RootStackParamList>;

// A switch is "resolved" once the server has set it in this run; from then on the stored value is stale.
const defaults = {
  onboardingV2: false,
  onboardingV2Resolved: false,
  proTab: false,
  proTabResolved: false,
  errorBoundaryActive: false,
  errorBoundaryActiveResolved: false,
  hasUnreadMessages: false,
  unreadAsOf: 0,
};

type AppState = typeof defaults & {
  /** Anything but "host" is the guest view. */
  appView?: AppView;
  userLocation?: UserLocation;
  navigationRef?: RootNavigationRef;
  handleAppView(view: AppView): void;
  setOnboardingV2(value: boolean): void;
  setProTab(value: boolean): void;
  setErrorBoundaryActive(value: boolean): void;
  setUserLocation(location: UserLocation): void;
  /** An answer names the moment of its question, since newer things may be known by now. */
  setHasUnreadMessages(flag: boolean, asOf?: number): void;
  reset(): void;
};

export const useAppStore = createUserStore<AppState>(
  (set, get) => ({
    ...defaults,
    appView: 'guest',
    handleAppView: (appView) => set({ appView }),
    setOnboardingV2: (onboardingV2) => set({ onboardingV2, onboardingV2Resolved: true }),
    setProTab: (proTab) => set({ proTab, proTabResolved: true }),
    setErrorBoundaryActive: (errorBoundaryActive) =>
      set({ errorBoundaryActive, errorBoundaryActiveResolved: true }),
    setUserLocation: (userLocation) => set({ userLocation }),
    setHasUnreadMessages(hasUnreadMessages, asOf = nextMoment()) {
      if (asOf >= get().unreadAsOf) set({ hasUnreadMessages, unreadAsOf: asOf });
    },
    reset() {
      set({ ...defaults, appView: undefined, userLocation: undefined });
      appSnapshot.remove();
    },
  }),
  {
    // Sign-out navigates through it.
    keep: ({ navigationRef }) => ({ navigationRef }),
  },
);

export const appStore = useAppStore;

/** The host's tabs as they were before the hub and the pro tab. */
export const isFirstGeneration = () => !appStore.getState().proTab && !appStore.getState().onboardingV2;

export const useProTab = () => useAppStore((state) => state.proTab);

const SWITCHES = ['onboardingV2', 'proTab', 'errorBoundaryActive'] as const;

export const appSnapshot = persistSnapshot(appStore, {
  key: 'app-store',
  fields: ['appView', ...SWITCHES],
  merge(stored, current) {
    const merged = { ...stored };
    for (const name of SWITCHES) merged[name] = current[`${name}Resolved`] ? current[name] : !!stored[name];
    return merged;
  },
  writeFailure: { name: 'App store', message: 'Storing app data in the device store failed' },
  readFailure: { name: 'App store', message: 'Error loading app store state' },
});
