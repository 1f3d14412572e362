import { Image } from 'expo-image';
import { colors, presets, radius, shadows, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { isValidImageUri, poolDefaultImage, safeAddImgixParams } from '@/components';
import { formatVisit, type Visit } from './formatVisit';

const LOWEST_PICTURE = 200;
const CARD_CORNER = 32;
const PICTURE_CORNER = 25;

type Props = Visit & {
  poolTitle: string;
  imageURL?: string | null;
  /** How much of the window's height the picture takes. */
  pictureShare?: number;
  /** The picture is there, or will not come. */
  onImageLoaded?(): void;
};

/** What was booked, and when. */
export function BookingInstantCard({
  poolTitle,
  imageURL,
  pictureShare = 0.36,
  onImageLoaded,
  ...visit
}: Props) {
  const { height } = useWindowDimensions();
  const [hasFailed, setHasFailed] = useState(false);
  const isUsable = !hasFailed && isValidImageUri(imageURL, 'BookingInstantCard');
  const pictureHeight = Math.max(LOWEST_PICTURE, Math.round(height * pictureShare));

  return (
    <View style={styles.card}>
      <Image
        aria-hidden
        source={
          isUsable ? safeAddImgixParams(imageURL, 'w=700&fit=max&auto=format,compress') : poolDefaultImage
        }
        placeholder={poolDefaultImage}
        placeholderContentFit="cover"
        contentFit="cover"
        style={[styles.picture, { height: pictureHeight }]}
        onLoad={onImageLoaded}
        onError={() => {
          setHasFailed(true);
          onImageLoaded?.();
        }}
      />
      <View style={styles.words}>
        <Text preset="title-4" weight="bold" style={styles.centred}>
          {poolTitle}
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {formatVisit(visit)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: CARD_CORNER - PICTURE_CORNER,
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
    borderRadius: CARD_CORNER,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  picture: {
    width: '100%',
    borderTopLeftRadius: PICTURE_CORNER,
    borderTopRightRadius: PICTURE_CORNER,
    borderBottomLeftRadius: radius.md,
    borderBottomRightRadius: radius.md,
    overflow: 'hidden',
  },
  words: { gap: presets[1], padding: presets[3] },
  centred: { textAlign: 'center' },
});
