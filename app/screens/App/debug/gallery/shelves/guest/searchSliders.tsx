/*
 * Puts the search filter widgets on display with made-up filters and state that responds to them.
 * The filters are built once, when the module loads, and the price filter takes its upper end from
 * the same list of counts as the histogram, so both cover one scale. Each `Demo` hands a filter to
 * its widget inside `Live`, which holds the current value and passes it down again with a setter.
 */
import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { FilterHistogram } from '@/domain/search/widgets/FilterHistogram';
import { FilterMap } from '@/domain/search/widgets/FilterMap';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { FilterRangeSlider } from '@/screens/App/search-filters/widgets/FilterRangeSlider';
import { FilterSlider } from '@/screens/App/search-filters/widgets/FilterSlider';
import { FilterSliderOptions } from '@/screens/App/search-filters/widgets/FilterSliderOptions';
import { FilterTextSearch } from '@/screens/App/search-filters/widgets/FilterTextSearch';

/** The pills run to the edges of a frame with these margins. */
const asOnScreen = { marginHorizontal: horizontalSpacing.midLarge - presets[3] };

/**
 * Listings per price band, from the cheapest band up. The length of this list sets `LAST_PRICE`,
 * and its largest entry, 33, is repeated by hand as `y_max`, so a taller bar means changing both.
 */
const LISTINGS = [2, 5, 9, 14, 19, 26, 31, 28, 33, 24, 18, 21, 15, 12, 13, 8, 6, 7, 4, 3, 4, 2, 1, 1, 6];
const BAND = 12;
/**
 * With 25 bands of 12 this comes to 300, the end of the last bar and of the price slider.
 */
const LAST_PRICE = LISTINGS.length * BAND;

/**
 * The bars meet without gaps: band 0 runs from 0 to 12 with 2 listings, band 24 from 288 to 300
 * with 6.
 */
const histogram = {
  data_points: LISTINGS.map((y, band) => ({ x_min: band * BAND, x_max: (band + 1) * BAND, y })),
  x_min: 0,
  x_max: LAST_PRICE,
  y_max: 33,
};

/**
 * Ids count from 0 in the order of `Object.entries`, which puts whole-number keys in ascending
 * order however they were written. The key 2 becomes `{ id: 0, key: '2', label: '< 2 km' }`, with
 * its key turned into a string.
 */
const toChoices = (labels: Record<string, string>) =>
  Object.entries(labels).map(([key, label], id) => ({ id, key, label }));

/**
 * `more` is spread last, so it wins over the defaults: a filter without a label of its own falls
 * back to its key, and one without choices gets an empty list rather than undefined.
 */
function define(filter_key: string, type: SearchFilter['type'], more: Partial<SearchFilter>): SearchFilter {
  return { id: filter_key, filter_key, type, label: filter_key, choices: [], ...more };
}

const price = define('price', 'HISTOGRAM_RANGE_SLIDER', {
  label: 'Price per hour',
  min_value: 0,
  max_value: LAST_PRICE,
  // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign before the app's placeholder
  display_template: '${{value}}',
});
const length = define('pool_length', 'RANGE_SLIDER', {
  label: 'Pool length',
  min_value: 20,
  max_value: 80,
  display_template: '{{value}} ft',
});
const cars = define('parking_spaces', 'SLIDER', {
  label: 'Parking spaces',
  max_value: 4,
  display_template: '{{value}}+',
});
const privacy = define('privacy', 'SLIDER_OPTIONS', {
  label: 'Privacy',
  choices: [
    { id: 1, key: 'any', label: 'Any', description: 'Privacy does not matter' },
    { id: 2, key: 'private', label: 'Private', description: 'Neighbors cannot see in' },
    { id: 3, key: 'secluded', label: 'Secluded', description: 'Nobody can see in, not even the host' },
  ],
});
/**
 * The default is the same '30' that the demo below falls back to when the map reports no key;
 * change them together.
 */
const miles = define('distance', 'MAP', { label: 'Distance', default_value: '30' });
const kilometers = define('distance', 'MAP', {
  label: 'Distance in Sydney',
  unit: 'km',
  choices: toChoices({ 2: '< 2 km', 10: '< 10 km', 20: '< 20 km' }),
});
const keywords = define('phrases', 'KEYWORD_PILLS', { label: 'Keywords' });

export const searchSliders: Exhibit[] = [
  {
    name: 'FilterHistogram',
    from: '@/domain/search/widgets/FilterHistogram',
    use: 'The price filter, over the prices of the results.',
    // The range [36, 144] starts and ends on edges of bars, 3 * 12 and 12 * 12. An array with a
    // single entry holds just the lower bound.
    Demo: () => (
      <>
        <Live initial={[36, 144]}>
          {(values, setValues) => (
            <FilterHistogram
              filter={price}
              values={values}
              onValueUpdated={setValues}
              histogramData={histogram}
              omitContainerPadding
            />
          )}
        </Live>
        <Live caption="no histogramData, no upper bound" initial={[60]}>
          {(values, setValues) => (
            <FilterHistogram filter={price} values={values} onValueUpdated={setValues} omitContainerPadding />
          )}
        </Live>
      </>
    ),
  },
  {
    name: 'FilterRangeSlider',
    from: '@/screens/App/search-filters/widgets/FilterRangeSlider',
    use: 'A range whose steps grow towards its upper end.',
    Demo: () => (
      <>
        <Live initial={[32, 61]}>
          {(values, setValues) => (
            <FilterRangeSlider filter={length} values={values} onValueUpdated={setValues} />
          )}
        </Live>
        <Live caption="a price without an upper bound" initial={[100]}>
          {(values, setValues) => (
            <FilterRangeSlider filter={price} values={values} onValueUpdated={setValues} />
          )}
        </Live>
      </>
    ),
  },
  {
    name: 'FilterSlider',
    from: '@/screens/App/search-filters/widgets/FilterSlider',
    use: 'One number, said by the thumb.',
    Demo: () => (
      <Live initial={2}>
        {(value, setValue) => <FilterSlider filter={cars} value={value} onValueUpdated={setValue} />}
      </Live>
    ),
  },
  {
    name: 'FilterSliderOptions',
    from: '@/screens/App/search-filters/widgets/FilterSliderOptions',
    use: 'A few choices that follow one another.',
    // The value is the `key` of a choice, not its id or label.
    Demo: () => (
      <Live initial="private">
        {(value, setValue) => (
          <FilterSliderOptions filter={privacy} value={value} onValueUpdated={setValue} />
        )}
      </Live>
    ),
  },
  {
    name: 'FilterMap',
    from: '@/domain/search/widgets/FilterMap',
    use: 'How far from its place the search reaches.',
    // The type argument is spelled out because `initial={undefined}` alone would give a state that
    // accepts no string. The first map turns a missing key into '30', while the second stores
    // undefined as it comes.
    Demo: () => (
      <View style={asOnScreen}>
        <Live<string | undefined> caption="no choices of its own" initial="10">
          {(value, setValue) => (
            <FilterMap
              filter={miles}
              value={value}
              location={{ latitude: 34.05, longitude: -118.35 }}
              onValueUpdated={(key) => setValue(key ?? '30')}
            />
          )}
        </Live>
        <Live<string | undefined> caption="in kilometers, nothing chosen" initial={undefined}>
          {(value, setValue) => (
            <FilterMap
              filter={kilometers}
              value={value}
              location={{ latitude: -33.88, longitude: 151.2 }}
              onValueUpdated={setValue}
            />
          )}
        </Live>
      </View>
    ),
  },
  {
    name: 'FilterTextSearch',
    from: '@/screens/App/search-filters/widgets/FilterTextSearch',
    use: "Words of the guest's own.",
    Demo: () => (
      <Live initial={['waterfall', 'fire pit', 'a slide that children of all ages love']}>
        {(value, setValue) => <FilterTextSearch filter={keywords} value={value} onValueUpdated={setValue} />}
      </Live>
    ),
  },
];

/**
 * `Value` ties the initial value, the value handed to `children` and the setter to one type.
 */
type DemoProps<Value> = {
  caption?: string;
  initial: Value;
  children(value: Value, setValue: (value: Value) => void): ReactNode;
};

/**
 * Takes off the caption for the frame and passes the rest, `initial` and `children`, to
 * `WithValue`. Each use has a state of its own, so two examples in one demo don't move together.
 */
function Live<Value>({ caption, ...live }: DemoProps<Value>) {
  return (
    <Specimen caption={caption}>
      <WithValue {...live} />
    </Specimen>
  );
}
