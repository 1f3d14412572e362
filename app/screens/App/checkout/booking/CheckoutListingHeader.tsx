/*
 * Draws the top of the checkout: cover picture, type, title and rating, with a message from the
 * host above them for a special offer. Everything comes from the listing, except a custom type
 * name that the listing lacks, which a hook looks up.
 */
import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { HeaderWithAvatar, horizontalSpacing, moderateScale, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { formatListingType } from '@/domain/listings/type-names/formatListingType';
import { useCustomTypeName } from '@/domain/listings/type-names/useCustomTypeName';
import { RatingMark } from '@/domain/reviews/RatingMark';

type Props = {
  listing: BookedListing;
  isSpecialOffer: boolean;
};

/** What is being booked and, for a special offer, who made it. */
export function CheckoutListingHeader({ listing, isSpecialOffer }: Props) {
  // The user matters just for the special offer; without a first name the message says "Your
  // host".
  const { title, images, listingType, pool_type, rating, reviewsCount, user } = listing;
  // Without a cover the picture is left out, and the words take the full width of the row.
  const cover = findCover(images);
  // The hook is called for each kind of listing, as hooks may not be conditional. A listing that
  // brings its own custom name is shown under it without a request.
  const type = formatListingType(listingType?.name, useCustomTypeName(listing));

  // A pool with a known kind has it put before the type, so "Plunge" and "Swimming pool" read
  // "Plunge Swimming pool". For other spaces the pool kind is ignored.
  return (
    <View style={styles.header}>
      {isSpecialOffer && (
        <View style={styles.offer}>
          <HeaderWithAvatar
            title="Your host sent a special offer"
            subtitle={`${user?.firstname ?? 'Your host'} responded to your inquiry with an offer. Review, accept, and pay below!`}
            userImage={user?.img_url}
          />
        </View>
      )}
      <View style={styles.listing}>
        {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
        <View style={styles.words}>
          <Text preset="subheadline-small" color="secondary" style={styles.type}>
            {listingType?.name === 'pool' && pool_type ? `${pool_type} ${type}` : type}
          </Text>
          <Text role="heading" weight="bold" numberOfLines={2}>
            {title}
          </Text>
          <RatingMark rating={rating} reviewsCount={reviewsCount} />
        </View>
      </View>
    </View>
  );
}

/**
 * The words flex to fill what the picture leaves, so a long title wraps within the row.
 * Capitalizing changes only how the type looks, not the text that a test finds.
 */
const styles = StyleSheet.create({
  header: { paddingTop: presets[3], paddingBottom: presets[4] },
  offer: { marginBottom: presets[4] },
  listing: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  picture: {
    width: moderateScale(110),
    height: moderateScale(75),
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2 },
  type: { textTransform: 'capitalize' },
});
