import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import { Image, StyleSheet, View } from 'react-native';
import { isValidImageUri, poolDefaultImage, ResponsiveImage } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { readMetadata } from '@/screens/App/messages/records/readMetadata';
import { describePromo } from './describePromo';

const PHOTO = 75;

type Props = {
  message: Pick<MessageEntity, 'metadata'>;
  /** The listing's. */
  timeZone?: string;
};

/** The promo code that a host sends to their fans, with the listing that it is for. */
export function FansMessage({ message, timeZone }: Props) {
  const metadata = readMetadata(message);
  if (metadata?.__typename !== 'FansMessageMetadata') return null;

  const { listingId, listingTitle, listingPhoto, promoCode } = metadata;
  const { amount, until, expired } = describePromo(metadata, timeZone);
  const openListing = () =>
    RootNavigation.navigate('PoolDetailsLong', {
      isSearched: false,
      poolId: listingId,
      fromScreen: 'FansMessage',
    });

  return (
    <Touchable onPress={openListing} style={styles.card}>
      {isValidImageUri(listingPhoto) ? (
        <ResponsiveImage source={listingPhoto} width={PHOTO} height={PHOTO} containerStyle={styles.photo} />
      ) : (
        <Image source={poolDefaultImage} style={styles.photo} />
      )}
      <View style={styles.words}>
        <View style={styles.pill}>
          <Text preset="caption" color="text-accent" weight="bold">
            Promo
          </Text>
        </View>
        <Text preset="caption" weight="semibold" numberOfLines={1}>
          {listingTitle}
        </Text>
        <Text preset="subheadline-small" color="secondary">
          {expired ? (
            `${amount} promo expired ${expired}`
          ) : (
            <>
              {'Use promocode "'}
              <Text preset="subheadline-small" color="secondary" weight="bold">
                {promoCode}
              </Text>
              {`" to get ${amount} off until ${until}!`}
            </>
          )}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: presets[2],
    marginTop: presets[2],
    padding: presets[2],
    borderRadius: radius.sm,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.sm },
  words: { flex: 1, justifyContent: 'space-between', gap: presets[1] },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: `${colors['accent-500']}20`,
  },
});
