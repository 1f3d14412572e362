/*
 * Shows the widgets that search filters are made of, fed with invented filters from `filterOf`.
 * The widgets hold no selection themselves: `WithValue` keeps the value, starting from `initial`,
 * and its render function passes value and setter down. Selections are made of choice keys, so
 * each `initial` must match a key in the filter beside it. Widgets that exist in two generations
 * are drawn once for each.
 */
import { presets } from 'korvane';
import { useWindowDimensions } from 'react-native';
import { SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import type { SearchFilter, SearchFilterChoice } from '@/domain/search/filters/SearchFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { FilterMultiselectCards } from '@/domain/search/widgets/FilterMultiselectCards';
import { FilterMultiselectPills } from '@/domain/search/widgets/FilterMultiselectPills';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { FilterCardSelectVertical } from '@/screens/App/search-filters/widgets/FilterCardSelectVertical';
import { FilterCheckbox } from '@/screens/App/search-filters/widgets/FilterCheckbox';
import { FilterMultiselectVertical } from '@/screens/App/search-filters/widgets/FilterMultiselectVertical';
import { FilterRadioIcon } from '@/screens/App/search-filters/widgets/FilterRadioIcon';
import { FilterRadioPills } from '@/screens/App/search-filters/widgets/FilterRadioPills';
import { FilterScrollBanner } from '@/screens/App/search-filters/widgets/FilterScrollBanner';
import { FilterSelectVertical } from '@/screens/App/search-filters/widgets/FilterSelectVertical';
import { FilterToggle } from '@/screens/App/search-filters/widgets/FilterToggle';

/**
 * Only for the `from` texts. The imports above spell out their paths, so moving the folder means
 * changing both.
 */
const WIDGETS = '@/screens/App/search-filters/widgets';
/**
 * Sets the order in the demos too: v2 stands above v1.
 */
const GENERATIONS: SearchGeneration[] = ['v2', 'v1'];

/**
 * The places count, not the names: a choice with a description but no icon needs an explicit
 * undefined in between, as the first one of `water` has.
 */
type Choice = [key: string, label: string, icon?: string, description?: string];

/**
 * Builds a filter whose label is also its id and filter key, so labels must be unique where a demo
 * uses the id as React key. `more` is spread last and can replace any field. The type is the same
 * for each filter, even for those shown as radio or toggle, since the demos pick the widget
 * themselves.
 */
const filterOf = (label: string, choices: Choice[] = [], more?: Partial<SearchFilter>): SearchFilter => ({
  id: label,
  filter_key: label,
  label,
  type: 'MULTISELECT_PILLS',
  choices: choices.map(([key, name, icon, description], id): SearchFilterChoice => {
    // The id is the choice's position, so it shifts when the list is reordered; the key doesn't,
    // and selections rely on the key. `['clay', 'Clay', 'CLAY']` in second place becomes id 1, key
    // 'clay', with no description.
    return { id, key, label: name, icon, description };
  }),
  ...more,
});

/**
 * The last choice has no icon, to show how a widget lines it up with those that have one.
 */
const mustHaves = filterOf(
  'Must have',
  [
    ['restroom', 'Restroom', 'RESTROOM'],
    ['parking', 'Parking', 'PARKING'],
    ['steps', 'Step-free access', 'ADA_FRIENDLY'],
    ['wifi', 'Wi-Fi', 'WIFI'],
    ['shade', 'Shaded seating', 'SHADED_AREA'],
    ['quiet', 'Quiet street'],
  ],
  { description: 'Only spaces that have them all' },
);

const surfaces = filterOf('Surface', [
  ['hard', 'Hardcourt', 'HARD'],
  ['clay', 'Clay', 'CLAY'],
  ['grass', 'Grass', 'GRASS'],
  ['asphalt', 'Asphalt', 'ASPHALT'],
]);

/**
 * Has a description for each choice and one for the whole filter, so it feeds the widgets that can
 * explain a choice. The first choice has no icon.
 */
const water = filterOf(
  'Water',
  [
    ['any', 'No preference', undefined, 'Any clean pool will do'],
    ['salt', 'Saltwater', 'SALTWATER', 'Gentle on eyes and skin'],
    ['chlorine', 'Chlorine', 'CHLORINE', 'The classic, crisp and clear'],
  ],
  { description: 'What you swim in' },
);

/**
 * The first choice is an ordinary entry with the key 'any', which is not the same as having no
 * value at all.
 */
const nets = filterOf('Net', [
  ['any', 'Any'],
  ['fixed', 'Fixed net', 'FIXED_NET'],
  ['temporary', 'Temporary net', 'TEMPORARY_NET'],
]);

/**
 * The key 'tennis' is relied on twice below: as the starting value of FilterRadioIcon and as the
 * selected space of FilterScrollBanner.
 */
const spaceTypes = filterOf('Type of space', [
  ['pool', 'Pools', 'POOL'],
  ['nivlo', 'Nivlo', 'HOT_TUB'],
  ['home', 'Homes', 'HOME'],
  ['tennis', 'Tennis', 'TENNIS'],
  ['pickleball', 'Pickleball', 'PICKLEBALL'],
  ['hoops', 'Hoops', 'HOOPS'],
  ['yard', 'Yards', 'BACKYARD'],
]);

/**
 * An empty list of choices, because this filter and `deals` are only on or off and their value is
 * a boolean.
 */
const topRated = filterOf('Top rated', [], {
  icon: 'VIP',
  description: 'Rated 4.9 or better by five guests or more',
});
const deals = filterOf('Deals', [], { icon: 'DEAL', description: 'Spaces with a promotion running' });

export const searchFilters: Exhibit[] = [
  {
    name: 'FilterMultiselectPills',
    from: '@/domain/search/widgets/FilterMultiselectPills',
    use: 'Any number of choices of a search filter, as pills.',
    // The same filter with and without a tint. Each specimen has its own `WithValue`, so choosing
    // in one leaves the other alone.
    Demo: () =>
      [undefined, SpaceTypeColorMap.v1.tennis].map((tintColor) => (
        <Specimen key={tintColor} caption={tintColor ? 'tintColor: the older generation' : undefined}>
          <WithValue<string[]> initial={['parking', 'wifi']}>
            {(values, setValues) => (
              <FilterMultiselectPills
                filter={mustHaves}
                values={values}
                onValuesUpdated={setValues}
                tintColor={tintColor}
              />
            )}
          </WithValue>
        </Specimen>
      )),
  },
  {
    name: 'FilterMultiselectCards',
    from: '@/domain/search/widgets/FilterMultiselectCards',
    use: 'Any number of choices of a search filter, as a grid of cards.',
    // The position decides the columns: `surfaces` at index 0 gets 3 - 0 = 3 and `mustHaves` at
    // index 1 gets 3 - 1 = 2, in the caption as well as in the grid. Both start from the same two
    // keys, of which 'clay' belongs to the first and 'parking' to the second, so each grid opens
    // with one card chosen.
    Demo: () =>
      [surfaces, mustHaves].map((filter, index) => (
        <Specimen key={filter.id} caption={`columns ${3 - index}`}>
          <WithValue<string[]> initial={['clay', 'parking']}>
            {(values, setValues) => (
              <FilterMultiselectCards
                filter={filter}
                columns={3 - index}
                values={values}
                onValuesUpdated={setValues}
              />
            )}
          </WithValue>
        </Specimen>
      )),
  },
  {
    name: 'FilterRadioPills',
    from: `${WIDGETS}/FilterRadioPills`,
    use: 'One choice of a search filter, or none, as pills.',
    // The default in the parameter list catches undefined, which stands for no choice, so this
    // widget is handed a string even then. The other single-choice demos pass undefined through.
    Demo: () =>
      GENERATIONS.map((generation) => (
        <Specimen key={generation} caption={`generation "${generation}"`}>
          <WithValue<string | undefined> initial="fixed">
            {(value = '', setValue) => (
              <FilterRadioPills
                generation={generation}
                filter={nets}
                value={value}
                onValueUpdated={setValue}
              />
            )}
          </WithValue>
        </Specimen>
      )),
  },
  {
    name: 'FilterCardSelectVertical',
    from: `${WIDGETS}/FilterCardSelectVertical`,
    use: 'One choice of a search filter, or none, as cards that explain themselves.',
    // The value may become undefined, which is why the type is given by hand: from `initial` alone
    // it would be a plain string.
    Demo: () => (
      <WithValue<string | undefined> initial="salt">
        {(value, setValue) => (
          <FilterCardSelectVertical filter={water} value={value} onValueUpdated={setValue} />
        )}
      </WithValue>
    ),
  },
  {
    name: 'FilterMultiselectVertical',
    from: `${WIDGETS}/FilterMultiselectVertical`,
    use: 'Any number of choices of a search filter, as a list.',
    // 'clay' is found in `surfaces` and 'salt' in `water`, so each list starts with one choice
    // ticked. The caption compares the filter objects themselves, which works because both are
    // constants of this module.
    Demo: () =>
      [surfaces, water].map((filter) => (
        <Specimen key={filter.id} caption={filter === water ? 'With descriptions' : undefined}>
          <WithValue<string[]> initial={['clay', 'salt']}>
            {(values, setValues) => (
              <FilterMultiselectVertical filter={filter} values={values} onValuesUpdated={setValues} />
            )}
          </WithValue>
        </Specimen>
      )),
  },
  {
    name: 'FilterSelectVertical',
    from: `${WIDGETS}/FilterSelectVertical`,
    use: 'One choice of a search filter, or none, as a list.',
    // Takes the same filter as the card version, so the two ways of showing one choice can be
    // compared.
    Demo: () => (
      <WithValue<string | undefined> initial="chlorine">
        {(value, setValue) => <FilterSelectVertical filter={water} value={value} onValueUpdated={setValue} />}
      </WithValue>
    ),
  },
  {
    name: 'FilterRadioIcon',
    from: `${WIDGETS}/FilterRadioIcon`,
    use: 'The type of space, or another choice that a picture tells best.',
    // Each generation keeps its own selection, and both start at 'tennis'.
    Demo: () =>
      GENERATIONS.map((generation) => (
        <Specimen key={generation} caption={`generation "${generation}"`}>
          <WithValue<string | undefined> initial="tennis">
            {(value, setValue) => (
              <FilterRadioIcon
                generation={generation}
                filter={spaceTypes}
                value={value}
                onValueUpdated={setValue}
              />
            )}
          </WithValue>
        </Specimen>
      )),
  },
  {
    name: 'FilterCheckbox',
    from: `${WIDGETS}/FilterCheckbox`,
    use: 'A search filter that is on or off, with its label in the row.',
    // The second filter is built anew on each render, yet its id is its label, so the key stays
    // the same and the checkbox keeps its state. Comparing with `topRated` makes the first start
    // on and the second off.
    Demo: () =>
      [topRated, filterOf('Open today')].map((filter) => (
        <WithValue<boolean> key={filter.id} initial={filter === topRated}>
          {(value, setValue) => <FilterCheckbox filter={filter} value={value} onValueUpdated={setValue} />}
        </WithValue>
      )),
  },
  {
    name: 'FilterToggle',
    from: `${WIDGETS}/FilterToggle`,
    use: 'A search filter that is on or off, under a header with its label.',
    // Four toggles: on and off for each generation. The starting value doubles as the key, so it
    // is made a string.
    Demo: () =>
      GENERATIONS.map((generation) => (
        <Specimen key={generation} caption={`generation "${generation}"`}>
          {[true, false].map((initial) => (
            <WithValue<boolean> key={`${initial}`} initial={initial}>
              {(value, setValue) => (
                <FilterToggle
                  generation={generation}
                  filter={deals}
                  value={value}
                  onValueUpdated={setValue}
                />
              )}
            </WithValue>
          ))}
        </Specimen>
      )),
  },
  {
    name: 'FilterScrollBanner',
    from: `${WIDGETS}/FilterScrollBanner`,
    use: "On the older filters screen: the space type's own filters stand further down.",
    // Calls a hook, so it has to be rendered as a component or called within one, in the same
    // order each time. It draws the banner with a space selected and with none.
    Demo: () => {
      // Leaves `presets[3]` free on both sides: if that were 16, a window 390 wide would give 390
      // - 2 * 16 = 358. The hook renders again when the window changes, so the banner follows a
      // rotation.
      const width = useWindowDimensions().width - 2 * presets[3];
      return ['tennis', undefined].map((slug) => (
        <FilterScrollBanner key={slug} filter={spaceTypes} selectedSpace={slug} width={width} />
      ));
    },
  },
];
