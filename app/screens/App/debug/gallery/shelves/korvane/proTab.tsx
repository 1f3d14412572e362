/*
 * Supplies the gallery's examples for a host's professional tools: popups, link sharing, fans,
 * marketing tools, videos, articles and guest details. Small helpers build media addresses on the
 * sandbox origin, and shared constants hold sample content that the Demo functions spread into the
 * components and then vary. State exists only where a press should show, in the favourite heart
 * and the counter of copied links; the other handlers do nothing. Some constants call helpers
 * while the module loads, so the order of declarations matters.
 */
import {
  Article,
  FansImageCollage,
  FanTypeBox,
  HorizontalScroll,
  Icon,
  InfoPopup,
  ManageGuest,
  ManageGuestReview,
  MarketingExpertVideo,
  presets,
  type ShareItem,
  ShareLink,
  Tools,
  Unlock,
} from 'korvane';
import megaphone from 'korvane/assets/hosting-guide/pro-marketing.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Asks the device for the origin on each call rather than storing it. Most calls happen while a
 * Demo renders, but the one inside REVIEWS runs as soon as the module loads, so the origin must
 * already be available then.
 */
const media = (path: string) => `${device.sandboxOrigin()}/media/${path}`;
/**
 * The seed picks the face: photo(5) ends in /media/avatars/any/5.svg. It has to stay above
 * REVIEWS, which calls it during loading.
 */
const photo = (seed: number) => media(`avatars/any/${seed}.svg`);

/**
 * Being a hoisted declaration, it can be used in constants such as CTA and SHARE_ITEMS wherever
 * they stand.
 */
function ignore() {}

const ARTICLE = {
  name: 'How to fill a quiet weekday',
  description: 'Three small changes that brought other hosts twice the bookings.',
};

/**
 * The icon element is created once and reused by all the tiles; React elements are immutable, so
 * sharing one is fine.
 */
const TOOL = {
  title: 'Launch a vedu zivu',
  description: 'Let your regulars swim every week.',
  headerImage: <Icon name="swimming-pool-two-tone" width={64} color="text-accent" />,
};

/**
 * Only names the Demo functions, which run when an exhibit is drawn; by then the constants
 * declared below, pool among them, have their values.
 */
export const proTab: Exhibit[] = [
  {
    name: 'InfoPopup',
    use: 'An announcement with one button, for a sheet that its caller closes.',
    Demo: Popups,
  },
  { name: 'ShareLink', use: 'One link, to copy or to send on.', Demo: ShareLinks },
  { name: 'FansImageCollage', use: 'The faces of those who follow a listing.', Demo: Collages },
  { name: 'FanTypeBox', use: 'One kind of fans, and how many of them there are.', Demo: FanTypes },
  { name: 'Tools', use: 'A way to more bookings, open, new or still locked.', Demo: ToolTiles },
  { name: 'Unlock', use: 'What is still to do for a locked tool.', Demo: Locks },
  { name: 'MarketingExpertVideo', use: 'A short upright film, played in place.', Demo: Videos },
  { name: 'Article', use: 'An article to read elsewhere.', Demo: Articles },
  { name: 'ManageGuest', use: 'All that a host knows about a guest, and can do about them.', Demo: Guests },
  { name: 'ManageGuestReview', use: 'What another host wrote about a guest.', Demo: GuestReviews },
];

/**
 * The first two popups pass only a handler, and the second a variant as well, so their picture and
 * words are the component's defaults. The third replaces all four parts.
 */
function Popups() {
  return (
    <>
      <Specimen dark>
        <InfoPopup onPress={ignore} />
      </Specimen>
      <Specimen caption="web">
        <InfoPopup variant="web" onPress={ignore} />
      </Specimen>
      <Specimen caption="image, title, content, buttonLabel" dark>
        <InfoPopup
          image={megaphone}
          title="Pool season is here"
          content="Open a few more mornings while the sun is out."
          buttonLabel="Open the calendar"
          onPress={ignore}
        />
      </Specimen>
    </>
  );
}

/**
 * The counts step down from a full collage to an empty one, so the layout can be compared at each
 * size, including the case of no fans at all.
 */
function Collages() {
  // Seeds start at 1 because of index + 1: a count of 4 asks for faces 1 to 4, and a count of 0
  // gives an empty array. The count is also the React key, so the list must not repeat a number.
  return (
    <>
      {[7, 4, 1, 0].map((count) => (
        <Specimen key={count} caption={`mobile, ${count} images`}>
          <FansImageCollage
            variant="mobile"
            images={Array.from({ length: count }, (_, index) => ({ uri: photo(index + 1) }))}
          />
        </Specimen>
      ))}
    </>
  );
}

/**
 * The number is part of the text, so the box receives a finished phrase and no separate count.
 */
function FanTypes() {
  return (
    <>
      <Specimen caption="mobile">
        <View style={styles.fans}>
          <FanTypeBox variant="mobile" iconName="heart" text="24 favorited" />
          <FanTypeBox variant="mobile" iconName="users" text="61 guests" />
          <FanTypeBox variant="mobile" iconName="calendar-heart" text="9 repeat guests" />
        </View>
      </Specimen>
      <Specimen caption="desktop">
        <FanTypeBox iconName="heart" text="24 favorited" />
      </Specimen>
    </>
  );
}

/**
 * The busy tile spreads this into a new object and adds isBusy, which leaves the object used by
 * the other tiles unchanged.
 */
const CTA = { text: 'Set it up', onCta: ignore };

/**
 * The tiles share TOOL and differ by one prop each: isNew, a busy cta, unlockText, or no cta at
 * all. The locked tile still gets a cta, so it shows how the component treats both together.
 */
function ToolTiles() {
  // The scroller's padding gives shadows room inside its clipped area, and its negative margin of
  // the same size returns the tiles to the page's alignment.
  return (
    <>
      <Specimen caption="mobile: new, busy, locked, without a cta">
        <HorizontalScroll style={styles.shadows} contentContainerStyle={[styles.row, styles.shadowRoom]}>
          <Tools {...TOOL} isNew variant="mobile" cta={CTA} />
          <Tools {...TOOL} variant="mobile" cta={{ ...CTA, isBusy: true }} />
          <Tools {...TOOL} variant="mobile" cta={CTA} unlockText="Unlocks after 3 bookings" />
          <Tools {...TOOL} variant="mobile" />
        </HorizontalScroll>
      </Specimen>
      <Specimen caption="fluid">
        <Tools {...TOOL} variant="fluid" cta={CTA} />
      </Specimen>
    </>
  );
}

/**
 * One short and one long text, to show how the row copes when the words need more than one line.
 */
function Locks() {
  return (
    <Specimen>
      <Unlock text="Unlocks after 3 bookings" />
      <Unlock text="Unlocks once your listing has five photos and a welcome message for its guests" />
    </Specimen>
  );
}

/**
 * The first two films share one file and differ in their thumbnail. The third points at a file
 * meant not to load, so the failure state can be seen; keep that path without a film behind it.
 */
function Videos() {
  return (
    <Specimen caption="the last one cannot be played">
      <HorizontalScroll contentContainerStyle={styles.row}>
        <MarketingExpertVideo thumbnail={{ uri: pool(1) }} video={{ uri: media('videos/pool-tour.webm') }} />
        <MarketingExpertVideo thumbnail={{ uri: pool(2) }} video={{ uri: media('videos/pool-tour.webm') }} />
        <MarketingExpertVideo thumbnail={{ uri: pool(3) }} video={{ uri: media('videos/gone.webm') }} />
      </HorizontalScroll>
    </Specimen>
  );
}

/**
 * Both articles carry the same words and differ in picture and variant; the desktop one relies on
 * the default variant.
 */
function Articles() {
  return (
    <>
      <Specimen caption="mobile">
        <Article {...ARTICLE} variant="mobile" imageSrc={pool(2)} />
      </Specimen>
      <Specimen caption="desktop">
        <Article {...ARTICLE} imageSrc={pool(6)} />
      </Specimen>
    </>
  );
}

/**
 * Values are finished strings, so dates, currency signs and separators are set here and not by the
 * component.
 */
const STATS = [
  { label: 'Bookings', value: '6' },
  { label: 'Last visit', value: 'June 12' },
  { label: 'Total spend', value: '$1,240' },
];

/**
 * With as const the icon name stays a literal type instead of widening to string, and the array
 * becomes read-only. The second review has no picture or reason, which covers the optional parts.
 * Names must differ, because GuestReviews uses them as keys.
 */
const REVIEWS = [
  {
    userProfileImage: { uri: photo(3) },
    name: 'Theo',
    stars: 5,
    reason: { icon: 'confetti', label: 'Birthday party' },
    description: 'Left the deck cleaner than it was. Welcome back any time!',
    timeString: '2 weeks ago',
  },
  { name: 'Ines', stars: 4.5, description: 'Friendly, and on time.', timeString: 'A month ago' },
] as const;

/**
 * The first guest has everything filled in, and the heart switches a value held by WithValue
 * through separate add and remove handlers.
 */
function Guests() {
  // The new guest passes no picture, bio, notes or reviews, an empty stats array, and no handlers
  // for removing a favourite or reporting. It shows how the sheet looks when a host knows nothing
  // but a name.
  return (
    <>
      <Specimen caption="press the heart">
        <WithValue initial={false}>
          {(isFavorite, setFavorite) => (
            <View style={styles.sheet}>
              <ManageGuest
                userProfileImage={{ uri: photo(5) }}
                name="Maya"
                bio="Mother of two water rats, always looking for shade."
                isFavorite={isFavorite}
                onAddToFavorites={() => setFavorite(true)}
                onRemoveFromFavorites={() => setFavorite(false)}
                onMessageGuest={ignore}
                notes="Likes the gate code by text. Brings her own floats."
                onEditNote={ignore}
                stats={STATS}
                reviews={REVIEWS}
                onReportGuest={ignore}
                onBlockUser={ignore}
              />
            </View>
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="a new guest">
        <View style={styles.sheet}>
          <ManageGuest
            name="Sam"
            isFavorite={false}
            onAddToFavorites={ignore}
            onMessageGuest={ignore}
            onEditNote={ignore}
            stats={[]}
            onBlockUser={ignore}
          />
        </View>
      </Specimen>
    </>
  );
}

/**
 * Reuses the reviews from the guest sheet, spreading each one as props, so a field added to
 * REVIEWS reaches this component too.
 */
function GuestReviews() {
  return (
    <HorizontalScroll>
      {REVIEWS.map((review) => (
        <ManageGuestReview key={review.name} {...review} />
      ))}
    </HorizontalScroll>
  );
}

/**
 * The first five use artwork that fills the whole circle, while the QR code is a plain icon and
 * therefore names a background colour of its own.
 */
const SHARE_ITEMS: ShareItem[] = [
  { title: 'Instagram', icon: 'third-party/instagram', isIconFullCircle: true, onPress: ignore },
  { title: 'Stories', icon: 'third-party/stories', isIconFullCircle: true, onPress: ignore },
  { title: 'Facebook', icon: 'third-party/facebook', isIconFullCircle: true, onPress: ignore },
  { title: 'Text', icon: 'third-party/chatting', isIconFullCircle: true, onPress: ignore },
  { title: 'TikTok', icon: 'third-party/tiktok', isIconFullCircle: true, onPress: ignore },
  { title: 'QR Code', icon: 'qr-code', iconBackground: 'background-accent', onPress: ignore },
];

/**
 * All three variants receive the same props object, so copying from any of them raises the one
 * counter, which is shown only in the first caption.
 */
function ShareLinks() {
  const [copies, setCopies] = useState(0);
  const props = {
    url: 'https://lagunex.com/pools/palm-court-pool-pasadena',
    shareItems: SHARE_ITEMS,
    // Adds to the count seen in the current render; each copy causes a new render and with it a
    // fresh handler, so 0 becomes 1 and then 2.
    onCopy: () => setCopies(copies + 1),
  };

  // The booking text is given to the first variant only, and showTitle is switched off only in the
  // last.
  return (
    <>
      <Specimen caption={`basic; copied ${copies} times`}>
        <ShareLink {...props} bookingsText="4 bookings came from your link" />
      </Specimen>
      <Specimen caption="alternate-mobile">
        <ShareLink {...props} variant="alternate-mobile" />
      </Specimen>
      <Specimen caption="alternate, showTitle false">
        <ShareLink {...props} variant="alternate" showTitle={false} />
      </Specimen>
    </>
  );
}

/**
 * The path ends in the listing's picture 0: pool(2) gives /media/listings/pool/2/0.svg. As a const
 * at the end of the module it may be called from the Demo functions, but a constant further up
 * that called it during loading would throw.
 */
const pool = (seed: number) => media(`listings/pool/${seed}/0.svg`);

/**
 * The shadows margin and the shadowRoom padding use the same preset and cancel each other out, so
 * change them as a pair. The sheet style only widens its View, leaving any inner spacing to
 * ManageGuest.
 */
const styles = StyleSheet.create({
  row: { gap: presets[3] },
  fans: { flexDirection: 'row', gap: presets[2] },
  sheet: { marginHorizontal: -presets[3] },
  shadows: { marginHorizontal: -presets[3] },
  shadowRoom: { padding: presets[3] },
});
