import { type Country, countries } from '../data/countries';
import type { FilterLook } from './filterKinds';
import { ownFilters, priceFilter, sharedFilters } from './filters';
import { isMeantFor, spaceTypes } from './spaceTypes';

export const DEFAULT_MILES = 30;

function distanceFilter(country: Country): FilterLook {
  const isInMiles = country === 'US';
  const unit = isInMiles ? 'mi' : 'km';
  const steps = isInMiles ? [1, 5, 10, DEFAULT_MILES, 50] : [2, 10, 20, 50, 80];
  const nameOf = (step: number) => (isInMiles ? `mile${step === 1 ? '' : 's'}` : unit);
  return {
    filter_key: 'distance',
    label: 'Distance',
    type: 'MAP',
    unit,
    min_value: steps[0],
    max_value: steps.at(-1),
    default_value: `${steps.at(-2)}`,
    display_template: `{{value}} ${unit}`,
    choices: steps.map((step) => ({ key: `${step}`, label: `< ${step} ${nameOf(step)}` })),
  };
}

const spaceTypeFilter = (slug: string | null): FilterLook => ({
  filter_key: 'space_type',
  label: 'Type of space',
  type: 'RADIO_ICON',
  default_value: slug ?? undefined,
  choices: spaceTypes.map(({ slug: key, name, icon }) => ({
    key,
    label: name,
    icon: key === 'boat' ? 'WATER' : icon,
  })),
});

// The app's cache knows filters and choices by their ids, so none is used twice.
let lastId = 0;

function toDefinition(look: FilterLook) {
  return {
    display_scroll_banner: false,
    display_select_all: false,
    ...look,
    id: ++lastId,
    display_template_placeholder: look.display_template && 'value',
    choices: (look.choices ?? []).map((choice) => ({ ...choice, id: ++lastId })),
  };
}

/** What the first generation of the filters screen draws in the place of a newer widget. */
const OLDER_WIDGETS: Record<string, string> = {
  HISTOGRAM_RANGE_SLIDER: 'RANGE_SLIDER',
  MAP: 'SLIDER_OPTIONS',
  CHECKBOX: 'TOGGLE',
  MULTISELECT_CARDS: 'MULTISELECT_PILLS',
  CARD_SELECT_VERTICAL: 'SELECT_VERTICAL',
};

const withOlderWidget = (look: FilterLook): FilterLook => ({
  ...look,
  type: OLDER_WIDGETS[look.type] ?? look.type,
});

function setOf(country: Country, slug: string | null, isOlder: boolean) {
  const sizes = country === 'AU' ? 'metres' : 'feet';
  const own = ownFilters.filter(({ only, sizesIn = sizes }) => isMeantFor(only, slug) && sizesIn === sizes);
  // On a change of space type the app keeps what stands above that filter, and drops what stands below.
  const looks = [
    priceFilter,
    distanceFilter(country),
    ...sharedFilters,
    spaceTypeFilter(slug),
    ...own.map((filter, index) => ({ ...filter, display_scroll_banner: index === 0 })),
  ];
  return {
    space_type_slug: slug,
    search_filters: (isOlder ? looks.map(withOlderWidget) : looks).map(toDefinition),
  };
}

const setsOf = (isOlder: boolean) =>
  new Map(
    (Object.keys(countries) as Country[]).map((country) => [
      country as string,
      [null, ...spaceTypes.map(({ slug }) => slug)].map((slug) => setOf(country, slug, isOlder)),
    ]),
  );

/** By country, for the newer search and for the older one. */
export const filterSets = { newer: setsOf(false), older: setsOf(true) };
