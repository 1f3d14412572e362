import { ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM, NIVLO_SELECTOR_IDS_DEFAULT_VALUE } from '@/core/constants';
import type { ListingType } from '@/core/enums/listing';
import { createFlowStore, useFlowStore, useOwnStore } from '@/core/stores/createFlowStore';
import { goesOnWithListing } from './goesOnWithListing';
import { mergeItems } from './mergeItems';

type PropertyId = string | number;
export type SettingValue = string | string[] | number | boolean;

/** One property of the listing, as the server sent it. */
type SettingLookupEntry = {
  id: PropertyId;
  fieldName: string;
  defaultValue?: string | null;
  value?: string | null;
};

// Property ids are whole numbers, so these records list them in ascending order by themselves.
export type DraftSettings = Record<PropertyId, SettingValue>;
export type SettingsLookup = Record<PropertyId, SettingLookupEntry>;

/** What the host had set at one moment. */
export type HostSettings = { draftSettings: DraftSettings; lookup: SettingsLookup };

type LookupOptions = {
  /** An empty draft gives way to the saved value, then to the default. */
  useDefaultBackup?: boolean;
};

type HostSettingsState = HostSettings & {
  /** The form whose stored values the drafts began with. Only that form may save them. */
  seededFor?: string;
  /** What that form has saved since then. Only what differs from it is still an edit. */
  savedDrafts?: DraftSettings;
  /** The host's own name for a listing of the type "other". */
  customListingType?: string;
  seasonStart?: string;
  seasonEnd?: string;
  updateSettings(changes: DraftSettings, replace?: boolean, listingType?: ListingType): void;
  setLookup(lookup: SettingsLookup): void;
  /**
   * Begins a form with what is stored. Unlike the two above, it notes which form the drafts belong to: one that is
   * seeded again keeps what was edited since, and takes over what has changed elsewhere.
   */
  seedSettings(form: string, lookup: SettingsLookup, drafts: DraftSettings): void;
  /** For the form's drafts that the server has taken. */
  noteSaved(form: string, drafts: DraftSettings): void;
  /** `lookupSetting` in what the host has set by now. */
  lookupSettingByField(fieldName: string, options?: LookupOptions): SettingValue | null | undefined;
  /** Drops what is unsaved; the lookup and the custom type stay. */
  clearSettings(): void;
  setCustomListingType(text?: string): void;
  setSeasonDates(start: string | undefined, end: string | undefined): void;
  getFormattedMutationValues(): ReturnType<typeof toMutationValues>;
  reset(): void;
};

const noDrafts = {
  draftSettings: {},
  seededFor: undefined,
  savedDrafts: undefined,
  seasonStart: undefined,
  seasonEnd: undefined,
};
const defaults = { ...noDrafts, lookup: {}, customListingType: undefined };

/** A listing's server-driven settings while the host edits them. */
export const hostSettingsStore = createFlowStore<HostSettingsState>(
  (set, get) => ({
    ...defaults,
    updateSettings(changes, replace = false, listingType) {
      const drafts = { ...(replace ? {} : get().draftSettings), ...changes };
      set({
        draftSettings: listingType === 'nivlo' ? withWaterSystem(drafts, changes, get().lookup) : drafts,
      });
    },
    setLookup: (lookup) => set({ lookup }),
    seedSettings(seededFor, lookup, drafts) {
      if (get().seededFor === seededFor)
        set({ savedDrafts: undefined, lookup, draftSettings: withEdits(lookup, drafts, get()) });
      else set({ ...noDrafts, seededFor, lookup, draftSettings: drafts });
    },
    noteSaved(form, savedDrafts) {
      if (get().seededFor === form) set({ savedDrafts });
    },
    lookupSettingByField: (fieldName, options) => lookupSetting(get(), fieldName, options),
    clearSettings: () => set(noDrafts),
    setCustomListingType: (customListingType) => set({ customListingType }),
    setSeasonDates: (seasonStart, seasonEnd) => set({ seasonStart, seasonEnd }),
    getFormattedMutationValues: () => toMutationValues(get().draftSettings),
    reset: () => set(defaults),
  }),
  goesOnWithListing,
);

export const useOwnHostSettings = () => useOwnStore(hostSettingsStore);

export const useNewHostSettingsStore = <Selected>(select: (state: HostSettingsState) => Selected) =>
  useFlowStore(hostSettingsStore, select);

export const useGetDraftHostSetting = (id: PropertyId | undefined) =>
  useNewHostSettingsStore((state) => (id === undefined ? undefined : state.draftSettings[id]));

export const useGetDraftHostSettingByFieldName = (fieldName: string) =>
  useNewHostSettingsStore((state) => state.lookupSettingByField(fieldName));

/** Blocked days count for a space that is open on some days only. */
export const useShouldHideBlockedDaysField = () =>
  useNewHostSettingsStore((state) => state.lookupSettingByField('v2_booking_days') !== 'Some days');

/** The draft of a field. */
export function lookupSetting(
  { draftSettings, lookup }: HostSettings,
  fieldName: string,
  { useDefaultBackup }: LookupOptions = {},
) {
  const entry = findField(lookup, fieldName);
  if (!entry) return undefined;
  const draft = draftSettings[entry.id];
  return useDefaultBackup ? draft || entry.value || entry.defaultValue : draft;
}

export const findField = (lookup: SettingsLookup, fieldName: string) =>
  Object.values(lookup).find((entry) => entry.fieldName === fieldName);

const toText = (draft: SettingValue = '') => (Array.isArray(draft) ? draft.join(',') : String(draft));
const toItems = (text: string) =>
  text
    .split(',')
    .map((item) => item.trim())
    .filter(Boolean);

/** What the server is sent of a form. */
export const toMutationValues = (drafts: DraftSettings) =>
  Object.entries(drafts).map(([listingTypePropertyId, draft]) => ({
    listingTypePropertyId,
    value: toText(draft),
  }));

export type EditedSettings = HostSettings & Pick<HostSettingsState, 'savedDrafts'>;

/**
 * The drafts of a form that was edited before it was loaded again. One that differs from what it began with is the
 * host's own, and so is one that is gone. Of a list, only what was changed in it is.
 */
export function withEdits(
  lookup: SettingsLookup,
  drafts: DraftSettings,
  { lookup: formerLookup, draftSettings, savedDrafts }: EditedSettings,
): DraftSettings {
  const merged: DraftSettings = {};
  // The server refuses a whole form over a property that the listing no longer has.
  for (const id of Object.keys(lookup)) {
    const entry = formerLookup[id];
    const former = savedDrafts ? toText(savedDrafts[id]) : (entry?.value ?? entry?.defaultValue ?? '');
    const edited = draftSettings[id];
    const now = drafts[id];

    let draft = edited;
    if (toText(edited) === former) draft = now;
    else if (Array.isArray(edited) || Array.isArray(now))
      draft = mergeItems(toItems(former), toItems(toText(edited)), toItems(toText(now)));
    if (draft !== undefined) merged[id] = draft;
  }
  return merged;
}

/** A cold-season space has a water system only if it holds water, so a change of its kind settles that too. */
function withWaterSystem(
  drafts: DraftSettings,
  changes: DraftSettings,
  lookup: SettingsLookup,
): DraftSettings {
  const poolType = findField(lookup, 'pool_type');
  const waterSystem = findField(lookup, 'water_system');
  if (!poolType || !waterSystem || !(poolType.id in changes)) return drafts;

  const kinds = [changes[poolType.id]].flat();
  if (ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM.some((kind) => kinds.includes(kind)))
    return {
      ...drafts,
      [waterSystem.id]:
        drafts[waterSystem.id] || waterSystem.value || NIVLO_SELECTOR_IDS_DEFAULT_VALUE.WATER_SYSTEM,
    };

  const { [waterSystem.id]: _dropped, ...others } = drafts;
  return others;
}
