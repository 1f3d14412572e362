/*
 * Translates between the stored must-allow values and two checkboxes, one for pets and one for
 * children. Reading takes the stored list, or the defaults where there is none, and finds which
 * keys the filter's choices use for the two. Writing replaces just those keys, keeps all other
 * values, and stores the list if it differs from the defaults. The checks at the end use the same
 * reading, so pills and checkboxes agree.
 */
import { isDeepEqual } from '@/core/isDeepEqual';
import { getDefaultMustAllowsValues, getFilterByKey } from '@/domain/search/filters/filterDefaults';
import { FilterMustAllowsKey } from '@/domain/search/filters/filterKeys';
import type { SearchFilter, SearchFilterChoice, SelectedFilters } from '@/domain/search/filters/SearchFilter';

// Pets and children have controls of their own. The server names their choices as it likes,
// so they are recognised by icon and wording.

export const FALLBACK_MUST_ALLOW_PETS_KEY = 'pets';
/**
 * These stand in where no choice is recognised as one for children.
 */
export const FALLBACK_MUST_ALLOW_CHILDREN_KEYS: readonly string[] = ['children', 'infants'];

type MustAllowChoiceKeys = { pets: string; childrenKeys: string[] };

/** As the guests filter has them. */
type MustAllowCheckboxes = { mustAllowPets: boolean; mustAllowChildren: boolean };

type Filters = readonly SearchFilter[];

/** Whole words only: "carpet" is no pet. */
const matchesKeyToken = (key: string, token: string) => key.toLowerCase().split('_').includes(token);

/**
 * The icon is compared without regard to case, and a missing one matches nothing.
 */
const isPetsChoice = ({ icon, key }: SearchFilterChoice) =>
  ['PETS', 'PET_PARK'].includes(icon?.toUpperCase() ?? '') ||
  ['pets', 'pet'].some((token) => matchesKeyToken(key, token));

/**
 * The label is searched for parts of words, unlike the key, so a choice "kids" labelled "Children"
 * counts.
 */
const isChildrenChoice = ({ icon, key, label }: SearchFilterChoice) =>
  icon?.toUpperCase() === 'CHILDREN_INFANTS' ||
  ['children', 'child', 'infants', 'infant'].some((token) => matchesKeyToken(key, token)) ||
  /child|infant/i.test(label);

export const getMustAllowFilter = (filters: Filters) => getFilterByKey(filters, FilterMustAllowsKey);

/**
 * Keeps one key for pets, the last one found, but gathers all those for children.
 */
export function getMustAllowChoiceKeys(filter?: SearchFilter): MustAllowChoiceKeys {
  let pets = FALLBACK_MUST_ALLOW_PETS_KEY;
  const childrenKeys: string[] = [];
  for (const choice of filter?.choices ?? []) {
    // A choice without a key could not be stored as a value.
    if (!choice?.key) continue;
    // Pets are tested first, so a choice that matches both counts for pets alone.
    if (isPetsChoice(choice)) pets = choice.key;
    else if (isChildrenChoice(choice)) childrenKeys.push(choice.key);
  }
  // The fallback list is copied so that a caller who changes the result leaves the constant as it
  // is.
  return {
    pets,
    childrenKeys: childrenKeys.length > 0 ? childrenKeys : [...FALLBACK_MUST_ALLOW_CHILDREN_KEYS],
  };
}

export const getManagedMustAllowKeys = ({ pets, childrenKeys }: MustAllowChoiceKeys) => [
  pets,
  ...childrenKeys,
];

/**
 * A stored list replaces the defaults altogether: an empty one means that nothing is asked for,
 * while a missing one means the defaults. Entries that are not texts are dropped.
 */
export function getMustAllowValuesFromSelectedFilters(selectedFilters: SelectedFilters, defaults: string[]) {
  const selected = selectedFilters[FilterMustAllowsKey];
  return Array.isArray(selected) ? selected.filter((value) => typeof value === 'string') : [...defaults];
}

export function getMustAllowValuesExcludingManagedKeys(values: string[], keys: MustAllowChoiceKeys) {
  const managed = getManagedMustAllowKeys(keys);
  return values.filter((value) => !managed.includes(value));
}

/**
 * Sorts copies, so order does not count and the lists passed in stay as they were. Duplicates do
 * count.
 */
const areMustAllowValuesEqual = (a: string[], b: string[]) => isDeepEqual([...a].sort(), [...b].sort());

/**
 * A single children's key is enough to tick the box, although ticking it writes all of them.
 */
export const mustAllowValuesToCheckboxes = (
  values: string[],
  { pets, childrenKeys }: MustAllowChoiceKeys,
): MustAllowCheckboxes => ({
  mustAllowPets: values.includes(pets),
  mustAllowChildren: childrenKeys.some((key) => values.includes(key)),
});

/**
 * The managed keys are removed before the ticked ones are added, so none appears twice. They end
 * up behind the other values, which keep their order.
 */
export const applyMustAllowCheckboxes = (
  values: string[],
  keys: MustAllowChoiceKeys,
  { mustAllowPets, mustAllowChildren }: MustAllowCheckboxes,
) => [
  ...getMustAllowValuesExcludingManagedKeys(values, keys),
  ...(mustAllowPets ? [keys.pets] : []),
  ...(mustAllowChildren ? keys.childrenKeys : []),
];

/** Stores nothing while the values are the defaults. */
export function applyMustAllowToSelectedFilters(
  selectedFilters: SelectedFilters,
  values: string[],
  filters: Filters,
): SelectedFilters {
  // Builds a new object without the former list and leaves the given one unchanged.
  const { [FilterMustAllowsKey]: _former, ...others } = selectedFilters;
  // With music as the default, a list of just music is left out, and a later read finds it again
  // through the defaults.
  const isDefault = areMustAllowValuesEqual(values, getDefaultMustAllowsValues(filters));
  return isDefault ? others : { ...others, [FilterMustAllowsKey]: values };
}

/**
 * Reading and writing both start here, so they use the same defaults and the same keys.
 */
function readMustAllow(selectedFilters: SelectedFilters, filters: Filters) {
  const values = getMustAllowValuesFromSelectedFilters(selectedFilters, getDefaultMustAllowsValues(filters));
  return { values, keys: getMustAllowChoiceKeys(getMustAllowFilter(filters)) };
}

export function getMustAllowCheckboxes(selectedFilters: SelectedFilters, filters: Filters) {
  const { values, keys } = readMustAllow(selectedFilters, filters);
  return mustAllowValuesToCheckboxes(values, keys);
}

export function syncMustAllowCheckboxesToSelectedFilters(
  selectedFilters: SelectedFilters,
  checkboxes: MustAllowCheckboxes,
  filters: Filters,
) {
  const { values, keys } = readMustAllow(selectedFilters, filters);
  const next = applyMustAllowCheckboxes(values, keys, checkboxes);
  return applyMustAllowToSelectedFilters(selectedFilters, next, filters);
}

/**
 * Goes through both checkboxes, so the children's keys are rewritten as well: dogs, smoking and
 * kids become smoking, kids and every other children's key of the filter.
 */
export function togglePetFriendlyInSelectedFilters(selectedFilters: SelectedFilters, filters: Filters) {
  const checkboxes = getMustAllowCheckboxes(selectedFilters, filters);
  const toggled = { ...checkboxes, mustAllowPets: !checkboxes.mustAllowPets };
  return syncMustAllowCheckboxesToSelectedFilters(selectedFilters, toggled, filters);
}

/** Without such a choice, the search has nothing to ask of a space. */
export const hasMustAllowPetsChoice = (filters: Filters) =>
  getMustAllowFilter(filters)?.choices?.some((choice) => choice?.key && isPetsChoice(choice)) ?? false;

export function hasMustAllowChildrenChoice(filters: Filters) {
  const filter = getMustAllowFilter(filters);
  const { childrenKeys } = getMustAllowChoiceKeys(filter);
  return filter?.choices.some(({ key }) => childrenKeys.includes(key)) ?? false;
}

/**
 * Defaults count here: if they include pets and nothing is stored, this is true.
 */
export function isPetFriendlyFilterActive(selectedFilters: SelectedFilters, filters: Filters) {
  return getMustAllowCheckboxes(selectedFilters, filters).mustAllowPets;
}

/** Whether anything but pets and children differs from the defaults. */
export function isMustHavesMustAllowActive(
  selectedFilters: SelectedFilters,
  filters: Filters,
  defaults: string[],
) {
  // The managed keys are taken out of both lists. With music and smoking as defaults, adding dogs
  // changes nothing here, but an empty list does differ.
  const keys = getMustAllowChoiceKeys(getMustAllowFilter(filters));
  const values = getMustAllowValuesFromSelectedFilters(selectedFilters, defaults);
  return !areMustAllowValuesEqual(
    getMustAllowValuesExcludingManagedKeys(values, keys),
    getMustAllowValuesExcludingManagedKeys(defaults, keys),
  );
}
