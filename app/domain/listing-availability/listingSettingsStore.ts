import { Days } from '@/core/enums/availability';
import { type ListingStatusInput, ListingType, type ListingTypeName } from '@/core/enums/listing';
import type { Place } from '@/core/navigation/places';
import type { RouteName } from '@/core/navigation/routes';
import { createFlowStore, useFlowStore, useOwnStore } from '@/core/stores/createFlowStore';
import type { UnlistReasonOption } from './unlistReasons';

/**
 * When and how one listing can be booked. What its record lacks is empty here, too. What a host can change also goes
 * into `updateCacheForListing`, which no type asks for.
 */
export type ListingSettings = {
  listingId: string | null;
  isInstantBook: boolean;
  maxInstantGuestCount: number;
  /** Hours. */
  advanceBookingNotice: number;
  /** Days ahead. */
  futureBookingLimit: number;
  /** Minutes between bookings. */
  bookingBufferTime: number;
  /** "HH:mm:ss" on the listing's clock. */
  availableFrom: string;
  availableTo: string;
  availableDays: Days[];
  /** Hours. */
  minBookingLength: number | null;
  maxGuests: number;
  /** A listing that is neither live nor paused counts as unlisted. */
  listingStatus: ListingStatusInput | 'paused' | null;
  /** "yyyy-MM-dd" */
  pauseStart: string | null;
  pauseEnd: string | null;
  isStealth: boolean;
  listingType: ListingTypeName;
  /** Why the host unlists it, and their own words where the reason asks for some. */
  statusReason: UnlistReasonOption | null;
  statusOtherReason?: string;
  /** Only sent to analytics, like the next. */
  stillShowAdvancedNotice: boolean;
  stillShowFutureBookings: boolean;
};

type Field = keyof ListingSettings;

type ListingSettingsState = {
  /** As the server has them. */
  incomingSettings: ListingSettings;
  /** As the host is changing them. */
  customSettings: ListingSettings;
  /** What is being changed stays, unless these are of another listing. */
  setIncomingSettings(settings: ListingSettings): void;
  setCustomSettings<Name extends Field>(name: Name, value: ListingSettings[Name]): void;
  setSingleIncomingSettings<Name extends Field>(name: Name, value: ListingSettings[Name]): void;
  resetCustomSettings(): void;
  /** Called after a save: what was changed becomes what the server has. */
  moveToIncomingSettings(): void;
  reset(): void;
};

const defaults: ListingSettings = {
  listingId: null,
  isInstantBook: true,
  maxInstantGuestCount: 10,
  advanceBookingNotice: 0,
  futureBookingLimit: 365,
  bookingBufferTime: 30,
  availableFrom: '09:00:00',
  availableTo: '21:00:00',
  availableDays: Object.values(Days),
  minBookingLength: 1,
  maxGuests: 200,
  listingStatus: null,
  pauseStart: null,
  pauseEnd: null,
  isStealth: false,
  listingType: ListingType.pool,
  statusReason: null,
  stillShowAdvancedNotice: true,
  stillShowFutureBookings: true,
};

/** They ask about what the screen beneath is about to do, and leave the answers there. */
const QUESTIONS: readonly string[] = ['PauseListing', 'UnlistListing'] satisfies RouteName[];

const goesOnWithSettings = ({ route }: Place) => QUESTIONS.includes(route?.name ?? '');

/**
 * The listing whose availability a host changes on a screen, or whose status. Its defaults belong to no listing, so save
 * none of them.
 */
export const listingSettingsStore = createFlowStore<ListingSettingsState>(
  (set, get) => ({
    incomingSettings: defaults,
    customSettings: defaults,
    setIncomingSettings(settings) {
      const { incomingSettings: former, customSettings } = get();
      const isSame = settings.listingId === former.listingId;
      const changes = Object.entries(customSettings).filter(
        ([name, value]) => isSame && value !== former[name as Field],
      );
      set({
        incomingSettings: settings,
        customSettings: { ...settings, ...Object.fromEntries(changes) },
      });
    },
    setCustomSettings: (name, value) => set({ customSettings: { ...get().customSettings, [name]: value } }),
    setSingleIncomingSettings: (name, value) =>
      set({ incomingSettings: { ...get().incomingSettings, [name]: value } }),
    resetCustomSettings: () => set({ customSettings: get().incomingSettings }),
    moveToIncomingSettings() {
      const { statusOtherReason: _sent, ...settings } = get().customSettings;
      set({ incomingSettings: settings, customSettings: settings });
    },
    reset: () => set({ incomingSettings: defaults, customSettings: defaults }),
  }),
  goesOnWithSettings,
);

export type OwnListingSettings = ReturnType<typeof useOwnListingSettings>;

export const useOwnListingSettings = () => useOwnStore(listingSettingsStore);

export const useListingSettingsStore = <Selected>(select: (state: ListingSettingsState) => Selected) =>
  useFlowStore(listingSettingsStore, select);
