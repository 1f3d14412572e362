/*
 * Shows korvane's search filters as gallery exhibits: two composite filters, whose value is one
 * object, and three kinds of selectable card. The composite filters start from sample values
 * derived from korvane's defaults, and WithValue stores each whole object that onChange reports.
 * The cards all go through CardRow, which assigns the states by position and leaves the drawing to
 * a function from the caller.
 */
import {
  DEFAULT_GUESTS_FILTER_VALUE,
  DEFAULT_TIME_FILTER_VALUE,
  GuestsFilter,
  type GuestsFilterValue,
  HorizontalScroll,
  MustHaveItem,
  presets,
  TimeFilter,
  type TimeFilterValue,
  TimeWindowItem,
  VibesItem,
  type VibesItemProps,
} from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Spreading the defaults first keeps the fields that are not named here valid, and the later
 * fields override them.
 */
const FAMILY: GuestsFilterValue = { ...DEFAULT_GUESTS_FILTER_VALUE, adults: 2, children: 2 };
/**
 * Built on FAMILY, so it still carries 2 adults and 2 children beside the total of 40.
 */
const PARTY: GuestsFilterValue = { ...FAMILY, mode: 'more', totalGuests: 40, mustAllowChildren: true };
const AFTERNOON: TimeFilterValue = {
  ...DEFAULT_TIME_FILTER_VALUE,
  mode: 'flexible',
  timeWindow: 'afternoon',
};

/**
 * Three entries, because CardRow gives the first three positions a state each; a shorter list
 * would lose the disabled example.
 */
const MUST_HAVES = [
  { label: 'Hot tub', iconName: 'hot-tub' },
  { label: 'Grill', iconName: 'grill' },
  { label: 'Sauna', iconName: 'sauna' },
] as const;

const VIBES = [
  { label: 'Party', emoji: '🎉' },
  { label: 'Unwind', emoji: '🌴' },
  { label: 'Laps', emoji: '🏊' },
];

const WINDOWS = [
  { label: 'Morning', sublabel: '8 AM – 12 PM', iconName: 'cloud-sun' },
  { label: 'Afternoon', sublabel: '12 PM – 5 PM', iconName: 'sun3' },
  { label: 'Evening', sublabel: '5 PM – 12 AM', iconName: 'sun-horizon' },
] as const;

export const filters: Exhibit[] = [
  {
    name: 'GuestsFilter',
    use: 'Who is coming: four counts, or one total for a large party.',
    // Mode serves as key, caption and testID, so the two samples must differ in mode. PARTY, for
    // one, gets the testID "guests-more".
    Demo: () =>
      [FAMILY, PARTY].map((initial) => (
        <Specimen key={initial.mode} caption={`mode "${initial.mode}"`}>
          <WithValue initial={initial}>
            {(value, onChange) => (
              <GuestsFilter value={value} onChange={onChange} testID={`guests-${initial.mode}`} />
            )}
          </WithValue>
        </Specimen>
      )),
  },
  {
    name: 'TimeFilter',
    use: 'When in the day: a range with some give, or a number of hours within a window.',
    // The first two filters share their slider limits and differ in starting mode, which also keys
    // them. The third passes neither layoutVariant nor limits, and so shows the component's
    // defaults. It is given a fixed width inside a sideways scroll, since it would not fit a
    // phone.
    Demo: () => (
      <>
        {[DEFAULT_TIME_FILTER_VALUE, AFTERNOON].map((initial) => (
          <Specimen key={initial.mode} caption={`layoutVariant "mobile", mode "${initial.mode}"`}>
            <WithValue initial={initial}>
              {(value, onChange) => (
                <TimeFilter
                  value={value}
                  onChange={onChange}
                  layoutVariant="mobile"
                  specificTimeSliderMin={300}
                  specificTimeSliderMax={1410}
                  testID={`time-${initial.mode}`}
                />
              )}
            </WithValue>
          </Specimen>
        ))}
        <Specimen caption={'layoutVariant "desktop" is wider than a phone: scroll sideways'}>
          <HorizontalScroll contentContainerStyle={styles.wideStage}>
            <WithValue initial={DEFAULT_TIME_FILTER_VALUE}>
              {(value, onChange) => (
                <TimeFilter value={value} onChange={onChange} style={styles.wide} testID="time-desktop" />
              )}
            </WithValue>
          </HorizontalScroll>
        </Specimen>
      </>
    ),
  },
  {
    name: 'TimeWindowItem',
    use: 'A part of the day, to choose or to clear.',
    // The first row leaves the caption out and gets CardRow's default, which names the three
    // states. The second replaces it to point at the compact prop, though its cards go through the
    // same states.
    Demo: () => (
      <>
        <CardRow cards={WINDOWS}>{(props) => <TimeWindowItem {...props} />}</CardRow>
        <CardRow caption="compact" cards={WINDOWS}>
          {(props) => <TimeWindowItem {...props} compact />}
        </CardRow>
      </>
    ),
  },
  {
    name: 'MustHaveItem',
    use: 'An amenity that a space must offer, as a card of a grid.',
    Demo: () => <CardRow cards={MUST_HAVES}>{(props) => <MustHaveItem {...props} />}</CardRow>,
  },
  {
    name: 'VibesItem',
    use: 'What the guest wants to do there, with an emoji.',
    Demo: () => <CardRow cards={VIBES}>{(props) => <VibesItem {...props} />}</CardRow>,
  },
];

/**
 * The props that CardRow supplies itself, taken from VibesItem by removing what the card data
 * provides. The other two item components receive the same set, so their props have to stay
 * compatible with it.
 */
type CardState = Omit<VibesItemProps, 'label' | 'emoji'>;

type CardRowProps<Card> = {
  caption?: string;
  cards: readonly Card[];
  /**
   * Called once per card with the card's own fields and its state merged, so a caller can spread
   * the result straight onto an item.
   */
  children(props: Card & CardState): ReactNode;
};

/**
 * Lays cards out in equal columns and sets their state by index: 0 starts selected, 1 starts
 * unselected, 2 is disabled. A fourth card would be like the second. The default caption lists the
 * states in that order, so the two must change together. State is spread after the card and wins
 * over a field of the same name. Labels are the keys and must be unique.
 */
function CardRow<Card extends { label: string }>({
  caption = 'selected, unselected, disabled',
  cards,
  children,
}: CardRowProps<Card>) {
  return (
    <Specimen caption={caption}>
      <View style={styles.cards}>
        {cards.map((card, index) => (
          <View key={card.label} style={styles.cell}>
            <WithValue initial={index === 0}>
              {(selected, onChange) => children({ ...card, selected, onChange, disabled: index === 2 })}
            </WithValue>
          </View>
        ))}
      </View>
    </Specimen>
  );
}

/**
 * The cells share the row's width equally through flex 1, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: presets[2] },
  cell: { flex: 1 },
  wideStage: { padding: presets[1] },
  wide: { width: 480 },
});
