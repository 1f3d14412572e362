/*
 * Gathers the items of the `MaximizeYourListing` deck: one for each notification in `content`,
 * then two fixed ones. Presses on the notifications and on the Instagram card go out through
 * `targets`, while the card for third-party sites opens a sheet that is mounted here beside the
 * deck. The score comes from a query of its own and reaches its card once it has been answered.
 */
import { presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { GET_LISTING_BOOKABILITY_SCORE } from '@/domain/hosting/getListingBookabilityScore';
import { CopyEntryKey } from '@/domain/hosting/manage/CopyEntryKey';
import type { HubTargets } from '@/domain/hosting/manage/useHubTargets';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ThirdPartySitesSheet } from '@/domain/hosting/ThirdPartySitesSheet';
import { MaximizeYourListing } from './MaximizeYourListing';
import { findCopy, type HubContent } from './useHubContent';

/**
 * Both the query's `skip` and the choice of texts compare with this name.
 */
const SCORE = 'VextaScore';

type Props = { listing: HostListing; content: HubContent; targets: HubTargets };

/** The server's suggestions, and last what it does not suggest: the Instagram feed and third-party sites. */
export function HubDeck({ listing, content, targets }: Props) {
  // The score is asked for only if some notification shows it.
  const { data } = useQuery(GET_LISTING_BOOKABILITY_SCORE, {
    variables: { listingId: listing.id },
    skip: !content.notifications.some(({ visual }) => visual === SCORE),
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  // Each card is given the score, but `MaximizeListingCard` reads it just for this visual. Until
  // there is a number, that card has no drawing.
  const cards = content.notifications.map(
    ({ id, visual, title, description, target, autoIdempotencyKey }) => {
      // The score card prefers the texts from `findCopy`. Where one is missing or empty, `||`
      // falls back to the notification's own.
      const isScore = visual === SCORE;
      return {
        id,
        visual,
        title: (isScore && findCopy(content, CopyEntryKey.BookabilityTitle)) || title,
        description: (isScore && findCopy(content, CopyEntryKey.BookabilityDescription)) || description,
        score: data?.listingBookabilityScore?.bookabilityScore,
        onPress: () => targets.openManageTarget({ targetScreen: target, idempotencyKey: autoIdempotencyKey }),
      };
    },
  );
  // The flag changes the words alone; the card opens the same place either way.
  const isOnInstagram = listing.has_instagram_connection;
  const instagram = {
    id: 'instagram',
    visual: 'Instagram',
    title: isOnInstagram ? 'Your Instagram feed is on show' : 'Add your Instagram feed',
    description: isOnInstagram
      ? 'Guests see your latest posts on your listing. Change it whenever you like.'
      : 'Your latest posts let guests picture themselves at your place.',
    onPress: targets.openInstagram,
  };

  const thirdPartySites = useRef<SheetHandle>(null);
  const sites = {
    id: 'third-party-sites',
    visual: 'Share',
    title: 'Third-party sites',
    description: 'Choose whether they may show your listing and its address.',
    onPress: () => thirdPartySites.current?.present(),
  };

  // The `key` mounts a new sheet when the listing changes, so that no state of the sheet passes
  // from one listing to the next.
  return (
    <View style={styles.deck}>
      <MaximizeYourListing items={[...cards, instagram, sites]} />
      <ThirdPartySitesSheet key={listing.id} sheetRef={thirdPartySites} listingId={Number(listing.id)} />
    </View>
  );
}

const styles = StyleSheet.create({
  deck: { paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});
