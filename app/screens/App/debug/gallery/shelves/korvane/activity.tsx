/*
 * Shows entries of an activity feed and the listing card that can stand inside one. Both demos
 * take their sample listing from one helper, and pictures get their address from another, which
 * puts a short path behind the sandbox origin. Entries keeps two pieces of state, so that pressing
 * an action has a visible result: one marks an entry as read, the other counts calls. The
 * remaining examples are fixed and differ in the props they pass.
 */
import { colors, Notification, NotificationListingCard, type NotificationListingCardProps } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const activity: Exhibit[] = [
  {
    name: 'Notification',
    use: 'One entry of an activity feed: who, what, when, and what to do.',
    Demo: Entries,
  },
  {
    name: 'NotificationListingCard',
    use: 'The listing that an entry of the activity feed is about.',
    Demo: Cards,
  },
];

/**
 * The second card spreads the same sample and then overrides it. Order matters:
 * upperBanner={undefined} removes the sample's banner only because it comes after the spread. The
 * empty callbacks fill the button's required handler without leading anywhere.
 */
function Cards() {
  return (
    <>
      <Specimen>
        <NotificationListingCard {...listing(() => {})} />
      </Specimen>
      <Specimen caption="copyCentered, lowerBanner">
        <NotificationListingCard
          {...listing(() => {})}
          copyCentered
          upperBanner={undefined}
          lowerBanner={{ copy: 'Booked out in July', backgroundColor: 'green-100', color: 'green-800' }}
        />
      </Specimen>
    </>
  );
}

/**
 * Longer than a few lines on purpose, so that shouldDescriptionExpand has something to expand,
 * with an emoji in the middle of the text.
 */
const REVIEW =
  'The water was warm, the towels were folded like swans 🦢, and the kids did not want to leave. We will be back for the summer party!';

function Entries() {
  // Set to true by 'Answer' and never set back, so the unread look returns only when the demo is
  // mounted anew.
  const [read, setRead] = useState(false);
  // Counts calls of onSeeCta and is printed in that example's caption, which makes a callback
  // visible that would otherwise leave no trace: after two calls it reads "called 2 times".
  const [seen, setSeen] = useState(0);

  return (
    <>
      <Specimen caption="unread, with a badge and a cta">
        <Feed>
          <Notification
            isRead={read}
            avatar={{ image: media('avatars/any/5'), badge: { icon: 'calendar-check' } }}
            title="Maya wants to book"
            description="Saturday, 2 to 5 PM, for 8 guests."
            timestamp="2 min"
            cta={{ text: 'Answer', icon: 'chat', onPress: () => setRead(true) }}
          />
        </Feed>
      </Specimen>
      <Specimen caption="a long quote, shouldDescriptionExpand">
        <Feed>
          <Notification
            avatar={{ emoji: '🍋', badge: { icon: 'star-filled', background: 'accent-500' } }}
            title="Theo left a review"
            quote={REVIEW}
            shouldDescriptionExpand
            timestamp="3 h"
          />
        </Feed>
      </Specimen>
      <Specimen caption={`onSeeCta: called ${seen} times`}>
        <Feed>
          <Notification
            avatar={{ icon: 'trend-down', background: 'yellow-100' }}
            title="Fewer views than last week"
            description={
              'Three things help most:\nfresh photos, a lower price on weekdays,\nand a few more open mornings.'
            }
            shouldDescriptionExpand
            onSeeCta={() => setSeen(seen + 1)}
            timestamp="Mon"
          />
        </Feed>
      </Specimen>
      <Specimen caption="bodyImage, and a cta with full false">
        <Feed>
          <Notification
            title="Your new cover is live"
            bodyImage={media('listings/pool/5/1')}
            cta={{ text: 'See it', full: false }}
          />
        </Feed>
      </Specimen>
      <Specimen caption="card">
        <Feed>
          <Notification
            isRead={false}
            avatar={{ icon: 'duckie', background: 'accent-100' }}
            title="Guests are looking for a pool like yours"
            timestamp="Yesterday"
            card={listing(() => {})}
          />
        </Feed>
      </Specimen>
    </>
  );
}

/**
 * Supplies the left margin and the background that an entry expects from the list around it. Being
 * a const, it can stand below Entries only because it is read at render time.
 */
const Feed = ({ children }: { children: ReactNode }) => <View style={styles.feed}>{children}</View>;

/**
 * Takes a path without a leading slash or an extension: 'avatars/any/5' becomes the origin
 * followed by /media/avatars/any/5.svg. The origin is read at each call, not once at load.
 */
const media = (path: string) => `${device.sandboxOrigin()}/media/${path}.svg`;

/**
 * Returns a new object each time, so a caller may override fields without touching another
 * example. onPress ends up inside `cta`, so it belongs to the card's button and not to the card as
 * a whole.
 */
function listing(onPress: () => void): NotificationListingCardProps {
  return {
    coverImage: media('listings/pool/3/0'),
    upperBanner: { copy: '20% off this week' },
    listingStatus: 'Paused',
    primaryCopy: 'Palm Court Pool',
    secondaryCopy: ['Pasadena, CA', 'Up to 12 guests'],
    primaryPriceCopy: '$48 per hour',
    secondaryPriceCopy: '$60',
    cta: { text: 'Open the listing', onPress },
  };
}

const styles = StyleSheet.create({
  // The unread dot stands in the feed's margin.
  feed: { paddingLeft: 16, backgroundColor: colors['background-primary'] },
});
