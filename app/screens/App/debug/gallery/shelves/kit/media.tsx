/*
 * Builds the `media` list of gallery exhibits, each pairing a component's name and import path
 * with a demo that runs it. The demos keep their state in their own hooks or in WithValue, and
 * draw their pictures from shared helpers that build sandbox URLs when called. The list is filled
 * while the module loads, before constants further down such as PASSES and `styles` have values.
 * That works because the local demos are hoisted function declarations, which read those constants
 * only once they render.
 */
import { Button, colors, presets, radius, Touchable, Typography } from 'korvane';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import {
  ImageLightbox,
  Indicator,
  InlineTabs,
  type LightboxItem,
  ResponsiveImage,
  Swipeable,
  Tour360Button,
  VideoPlayer,
  type VideoPlayerHandle,
  ZoomViewer,
} from '@/components';
import { GlobalListingType, UserPressed360TourEnteredFrom } from '@/core/analytics/plan/enums';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { MapDemo } from './MapDemo';

/**
 * Shared by the card, the photo style and the `width` given to ResponsiveImage, so that the three
 * agree. At the 4:3 ratio of `cardPhoto`, a width of 250 makes a photo 187.5 high.
 */
const CARD_WIDTH = 250;
/**
 * Feeds the card width, the right padding of the row and the snap interval in DotsApart. Changing
 * the width in only one of these places would let the cards drift away from their snap points.
 */
const PASS_WIDTH = 200;

/**
 * Makes `length` photos of one seed, with views counted from 0: `photos(1, 5)` gives views 0 to 4
 * of seed 1. Each call returns a new array, even for the same arguments. `photo` is declared
 * further down, which is fine because it is read only when `photos` runs.
 */
const photos = (seed: number, length: number) =>
  Array.from({ length }, (_, view) => ({ url: photo(seed, view) }));
/**
 * A function rather than a constant, so the sandbox origin is asked for at each call and not once
 * at load time.
 */
const tour = () => `${device.sandboxOrigin()}/media/videos/pool-tour.webm`;

const from = '@/components';

export const media: Exhibit[] = [
  {
    name: 'MapView',
    from: '@/components',
    use: 'Every map, moving or still, with MapMarker and MapCircle as its children.',
    Demo: MapDemo,
  },
  {
    name: 'Swipeable',
    from,
    use: 'A pager with dots: the photos of a listing, a row of cards.',
    Demo: Pagers,
  },
  {
    name: 'Indicator',
    from,
    use: 'The page dots apart from their pager. Give both the same scrollX.',
    Demo: DotsApart,
  },
  { name: 'ZoomViewer', from, use: 'Photos and videos over the whole screen.', Demo: Zoom },
  { name: 'ImageLightbox', from, use: 'The same as a veil that slides over the app.', Demo: Lightbox },
  {
    name: 'VideoPlayer',
    from,
    use: 'A video tour in a 16:9 box. It pauses when its screen is left.',
    Demo: Video,
  },
  { name: 'Tour360Button', from, use: 'Opens the 360-degree tour of a listing that has one.', Demo: Tour },
  { name: 'InlineTabs', from, use: 'A few text tabs with a sliding underline.', Demo: Tabs },
];

/**
 * The `id` serves as the React key in Pagers, and the length drives both the wrap-around of its
 * button and the dot count in DotsApart. Adding a pass therefore needs no other change.
 */
const PASSES = [
  { id: 1, title: 'Early bird', hours: '6 morning hours' },
  { id: 2, title: 'Weekday', hours: '10 hours, Mon to Thu' },
  { id: 3, title: 'Anytime', hours: '20 hours, any day' },
];

function Pagers() {
  // The page is controlled from here: swipes report through `onChange`, and the button sets it
  // directly. Both go through this one state, so the button always continues from the last
  // reported page. The remainder wraps at the end: with three passes, page 2 leads to (2 + 1) % 3
  // = 0.
  const [page, setPage] = useState(0);

  return (
    <>
      <ListingCard />
      <Specimen caption="children, enableScrollOnSelect, indicatorColor">
        <Swipeable
          accessibilityLabel="Passes"
          style={styles.rounded}
          backgroundColor={colors['accent-50']}
          indicatorColor={colors['accent-500']}
          enableScrollOnSelect
          selectedIndex={page}
          onChange={setPage}
        >
          {PASSES.map((pass) => (
            <Pass key={pass.id} {...pass} />
          ))}
        </Swipeable>
        <Button variant="secondary" size="sm" onPress={() => setPage((page + 1) % PASSES.length)}>
          Next pass
        </Button>
      </Specimen>
    </>
  );
}

/**
 * Shows the other way to feed Swipeable, with data and a `renderItem` in `flatListProps` instead
 * of children. No `selectedIndex` is passed, so this demo only listens to the page and never sets
 * it.
 */
function ListingCard() {
  // Picks the listing whose ten photos are shown. Raising it changes all ten URLs at once, as the
  // seed is part of each path.
  const [seed, setSeed] = useState(2);
  // Doubles as the caption of the specimen: it starts as a hint and is then replaced by the latest
  // page change or press.
  const [note, setNote] = useState('Swipe, drag or use the arrow keys');

  return (
    <Specimen caption={note}>
      <Swipeable
        accessibilityLabel="Listing photos"
        style={styles.card}
        onChange={(page) => setNote(`onChange: ${page}`)}
        flatListProps={{
          data: photos(seed, 10),
          initialNumToRender: 2,
          windowSize: 5,
          // Each photo is pressable, so a press and a swipe can be tried on the same surface and
          // told apart by the note. `tabIndex={-1}` keeps the photos out of the tab order, and
          // `pressedOpacity={1}` leaves a photo undimmed while it is held.
          renderItem: ({ item, index }) => (
            <Touchable
              aria-label={`Photo ${index + 1}`}
              tabIndex={-1}
              pressedOpacity={1}
              onPress={() => setNote(`Pressed photo ${index + 1}`)}
            >
              <ResponsiveImage source={item.url} width={CARD_WIDTH} containerStyle={styles.cardPhoto} />
            </Touchable>
          ),
        }}
      />
      <Button variant="secondary" size="sm" onPress={() => setSeed(seed + 1)}>
        Next listing
      </Button>
    </Specimen>
  );
}

/**
 * `view` defaults to 0, so `photo(1)` is the same URL as the first entry of `photos(1, 5)`.
 * Lightbox has to allow for that in its keys.
 */
const photo = (seed: number, view = 0) => `${device.sandboxOrigin()}/media/listings/pool/${seed}/${view}.svg`;

function Pass({ title, hours }: { title: string; hours: string }) {
  return (
    <View style={styles.pass}>
      <Typography size="lg" weight="semibold">
        {title}
      </Typography>
      <Typography size="sm" color="text-secondary">
        {hours}
      </Typography>
    </View>
  );
}

/**
 * Indicator and Swipeable are siblings here, tied only by the animated value handed to both. The
 * pager's own dots are switched off, or there would be two sets.
 */
function DotsApart() {
  // The initializer function makes the Animated.Value once and keeps it for the life of the
  // component. A new value on each render would cut the dots off from the scrolling pager.
  const [scrollX] = useState(() => new Animated.Value(0));
  // The distance from one card's left edge to the next: the card width plus the row's `gap`. It
  // must match `passCard` and `passRow`, because the pager snaps by it and the dots divide the
  // scroll offset into pages with it.
  const interval = PASS_WIDTH + presets[2];

  return (
    <View>
      <View style={styles.dotsPlace}>
        <Indicator
          itemCount={PASSES.length}
          itemWidth={interval}
          scrollX={scrollX}
          indicatorColor={colors['accent-500']}
        />
      </View>
      <Swipeable
        accessibilityLabel="Recommended passes"
        scrollX={scrollX}
        showIndicator={false}
        flatListProps={{
          data: PASSES,
          snapToInterval: interval,
          style: styles.clear,
          contentContainerStyle: styles.passRow,
          renderItem: ({ item }) => (
            <View style={styles.passCard}>
              <Pass {...item} />
            </View>
          ),
        }}
      />
    </View>
  );
}

/**
 * `initialIndex` counts from zero, so 2 opens the third of the five photos. The viewer stays
 * mounted and is shown or hidden through `isVisible`.
 */
function Zoom() {
  const [isVisible, setVisible] = useState(false);

  return (
    <Specimen caption="Swipe, pinch, double tap, or drag a picture away" row>
      <Button variant="secondary" size="sm" onPress={() => setVisible(true)}>
        Open at the third
      </Button>
      <ZoomViewer
        isVisible={isVisible}
        images={photos(1, 5)}
        initialIndex={2}
        onClose={() => setVisible(false)}
      />
    </Specimen>
  );
}

function Lightbox() {
  const [visible, setVisible] = useState(false);
  // Holds the thumbnail last pressed, then whatever index `onClose` reports, so the caption can
  // follow the swiping done inside the lightbox.
  const [index, setIndex] = useState(0);
  // Swaps the third photo for a video whose poster is `photo(1)`, the very URL of the first item.
  // The thumbnail keys therefore join `isVideo` to the URL; with the URL alone, items 0 and 2
  // would share a key.
  const items: LightboxItem[] = photos(1, 5).map((item, position) =>
    position === 2 ? { url: photo(1), isVideo: true, videoUrl: tour() } : item,
  );

  return (
    <Specimen caption={`Last seen: ${index + 1} of ${items.length}`}>
      <View style={styles.thumbnails}>
        {items.map(({ url, isVideo }, position) => (
          <Touchable
            key={`${url}${isVideo}`}
            aria-label={isVideo ? 'Open the video' : `Open photo ${position + 1}`}
            style={styles.thumbnail}
            onPress={() => {
              // React batches both updates of a press into one render, so the lightbox becomes
              // visible with `initialIndex` already at this thumbnail.
              setIndex(position);
              setVisible(true);
            }}
          >
            <ResponsiveImage source={url} isVideoThumbnail={!!isVideo} containerStyle={styles.square} />
          </Touchable>
        ))}
      </View>
      <ImageLightbox
        visible={visible}
        setVisible={setVisible}
        images={items}
        initialIndex={index}
        onClose={setIndex}
      />
    </Specimen>
  );
}

function Video() {
  // Filled through `incomingRef` and driven by the buttons below. It is null until the player
  // supplies its handle, and the optional calls then make a press do nothing.
  const player = useRef<VideoPlayerHandle>(null);

  return (
    <>
      <VideoPlayer
        videoUri={tour()}
        posterUri={photo(1)}
        resizeMode="cover"
        showLoader
        incomingRef={player}
        overrideStyle={styles.rounded}
      />
      <Specimen caption="incomingRef" row>
        <Button variant="secondary" size="sm" onPress={() => player.current?.enterFullscreen()}>
          Full screen
        </Button>
        <Button variant="secondary" size="sm" onPress={() => player.current?.pause()}>
          Pause
        </Button>
      </Specimen>
    </>
  );
}

/**
 * The button is positioned absolutely against the surrounding View, which takes its size from the
 * banner, so it lies over the picture's lower right corner.
 */
function Tour() {
  return (
    <View>
      <ResponsiveImage source={photo(6)} containerStyle={[styles.rounded, styles.banner]} />
      <Tour360Button
        tour360URL={`${device.sandboxOrigin()}/web/tour`}
        enteredFrom={UserPressed360TourEnteredFrom.PDP}
        listingId={1}
        listingType={GlobalListingType.Pool}
        style={styles.corner}
      />
    </View>
  );
}

const BOOKING_TABS = [
  { id: 'upcoming', title: 'Upcoming' },
  { id: 'past', title: 'Past' },
  { id: 'canceled', title: 'Canceled', tintColor: colors['red-500'] },
];

/**
 * WithValue holds the selected index. `onSelect` passes the position as its second argument, and
 * that is what `selectedIndex` needs; the first is ignored. The second specimen has a single tab
 * and so leaves out both selection props.
 */
function Tabs() {
  return (
    <>
      <WithValue initial={0}>
        {(index, setIndex) => (
          <InlineTabs items={BOOKING_TABS} selectedIndex={index} onSelect={(_, chosen) => setIndex(chosen)} />
        )}
      </WithValue>
      <Specimen caption="one tab, showBorder off">
        <InlineTabs items={[{ id: 'reviews', title: 'Reviews' }]} showBorder={false} />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: radius.lg, overflow: 'hidden' },
  card: { width: CARD_WIDTH, alignSelf: 'center', borderRadius: radius.lg, overflow: 'hidden' },
  cardPhoto: { width: CARD_WIDTH, aspectRatio: 4 / 3 },
  pass: { height: 104, paddingTop: presets[3], alignItems: 'center' },
  passRow: { gap: presets[2], paddingRight: PASS_WIDTH / 2 },
  passCard: { width: PASS_WIDTH, height: 80, borderRadius: radius.lg, backgroundColor: colors['yellow-100'] },
  clear: { backgroundColor: colors.transparent },
  dotsPlace: { height: presets[5] },
  thumbnails: { flexDirection: 'row', gap: presets[1] },
  thumbnail: { flex: 1 },
  square: { aspectRatio: 1, borderRadius: radius.md },
  banner: { aspectRatio: 2 },
  corner: { position: 'absolute', right: presets[3], bottom: presets[3] },
});
