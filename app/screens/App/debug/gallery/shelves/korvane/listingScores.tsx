/*
 * Shows the components that rate a listing or suggest improvements, with one demo function per
 * exhibit. The draggable gauge and the discount switches are controlled through WithValue, while
 * the other specimens have fixed props. Where a component needs a handler to show its pressable
 * form, the demos pass a function that does nothing.
 */
import {
  BookabilityScore,
  BookabilityScoreStatus,
  colors,
  GrandOpeningDiscount,
  HorizontalScroll,
  ListingHealthCard,
  ListingHealthStatus,
  ListingTaskCard,
  presets,
} from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * The demo functions can be named here before their declarations because those are hoisted.
 * HIGH_IMPACT and styles are consts, but they are read only when a demo renders.
 */
export const listingScores: Exhibit[] = [
  { name: 'BookabilityScore', use: 'How bookable a listing is, as a gauge.', Demo: Gauges },
  {
    name: 'ListingTaskCard',
    use: 'One thing that would make a listing better, and its points.',
    Demo: Tasks,
  },
  { name: 'ListingHealthCard', use: "A row of a listing's health report.", Demo: Health },
  {
    name: 'GrandOpeningDiscount',
    use: 'The launch discount that a host can switch on with a new listing.',
    Demo: Discounts,
  },
];

/**
 * Only the first gauge can be dragged; its onChange stores the new value, which comes back as the
 * value prop. The mapped gauges use their value as key, so a list must not repeat a number. The
 * status example pairs a low value of 30 with EXCELLENT, to show a status passed in by hand. The
 * last gauge runs from 1 to 5, so 4.6 lies (4.6 - 1) / (5 - 1), or 90%, of the way along, and its
 * single range covers the whole scale.
 */
function Gauges() {
  return (
    <>
      <Specimen caption="draggable, showGap, segmentCount 4">
        <WithValue initial={72}>
          {(value, setValue) => (
            <BookabilityScore value={value} draggable onChange={setValue} showGap segmentCount={4} />
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="every band, at scale 0.7" row>
        {[0, 24, 58, 70, 80, 96].map((value) => (
          <BookabilityScore key={value} value={value} scale={0.7} />
        ))}
      </Specimen>
      <Specimen caption="scale 0.5, showGap" row>
        {[32, 78, 100].map((value) => (
          <BookabilityScore key={value} value={value} scale={0.5} showGap segmentCount={4} />
        ))}
      </Specimen>
      <Specimen caption="status; a scale and ranges of its own" row>
        <BookabilityScore value={30} status={BookabilityScoreStatus.EXCELLENT} scale={0.7} />
        <BookabilityScore
          value={4.6}
          scaleMin={1}
          scaleMax={5}
          ranges={[{ min: 1, max: 5, color: colors['dark-orange'], label: 'Stars' }]}
          scale={0.7}
        />
      </Specimen>
    </>
  );
}

const HIGH_IMPACT = {
  name: 'High impact',
  icon: 'tag-filled',
  backgroundColor: colors['yellow-100'],
  textColor: colors['yellow-800'],
};

/**
 * One set of photo props serves two cards, so the difference between them comes only from what is
 * added or overridden. The const assertion keeps the icon name a literal type after the spread.
 */
function Tasks() {
  const photos = {
    icon: 'images',
    title: 'Add 3 more photos',
    description: 'Listings with eight photos or more are booked twice as often.',
    points: 15,
    actionLabel: 'Add photos',
    onAction: ignore,
  } as const;

  // The last card repeats the photo task but sets points to 0 and onAction to undefined. Both come
  // after the spread, since placed before it they would be overwritten by the 15 points and the
  // handler. The two cards in the scroll hold different amounts of content, which is what gives
  // fillVerticalSpace something to even out.
  return (
    <>
      <Specimen caption="fillVerticalSpace, in a row">
        <HorizontalScroll style={styles.row} contentContainerStyle={styles.cards}>
          <View style={styles.card}>
            <ListingTaskCard {...photos} tagLabel={HIGH_IMPACT} fillVerticalSpace />
          </View>
          <View style={styles.card}>
            <ListingTaskCard
              icon="calendar-check"
              title="Open your weekends"
              description="Most guests look for a Saturday."
              actionLabel="Open calendar"
              onAction={ignore}
              fillVerticalSpace
            />
          </View>
        </HorizontalScroll>
      </Specimen>
      <Specimen caption="0 points, no action">
        <ListingTaskCard {...photos} points={0} onAction={undefined} />
      </Specimen>
    </>
  );
}

/**
 * Stands in where a handler must be present but the gallery has nothing to do. As a single shared
 * function it also keeps the same identity across renders.
 */
function ignore() {}

/**
 * The first card has onPress and a highlight, and the other two leave both out, so the forms can
 * be compared. Each of the three uses a different status.
 */
function Health() {
  return (
    <>
      <Specimen caption="onPress, highlight">
        <ListingHealthCard
          title="Photos"
          iconName="images"
          status={ListingHealthStatus.NEEDS_WORK}
          description="Guests see five photos of your space."
          highlight="Has the highest impact on search"
          onPress={ignore}
        />
      </Specimen>
      <Specimen caption="without onPress">
        <ListingHealthCard
          title="Availability and response times"
          iconName="calendar-check"
          status={ListingHealthStatus.GOOD}
          description="You answer within an hour."
        />
        <ListingHealthCard
          title="Reviews"
          iconName="star-thin"
          status={ListingHealthStatus.EXCELLENT}
          description="4.9 stars from 32 guests."
        />
      </Specimen>
    </>
  );
}

/**
 * The first specimen leaves variant out and starts switched on; the desktop one starts off. The
 * mobile form also gets a negative side margin, which lets it reach past the padding around it.
 */
function Discounts() {
  return (
    <>
      <Specimen caption="mobile">
        <WithValue initial={true}>
          {(value, setValue) => (
            <GrandOpeningDiscount value={value} onValueChange={setValue} style={styles.row} />
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="desktop">
        <WithValue initial={false}>
          {(value, setValue) => (
            <GrandOpeningDiscount variant="desktop" value={value} onValueChange={setValue} />
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * The row style widens the task scroll and the mobile discount by presets[3] on each side. In the
 * scroll, the padding in cards gives the same distance back, so change both together. The fixed
 * card width is needed because a sideways scroll sets no width for its children to fill.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -presets[3] },
  cards: { gap: presets[3], padding: presets[3] },
  card: { width: 264 },
});
