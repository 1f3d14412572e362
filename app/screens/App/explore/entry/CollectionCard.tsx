/*
 * Draws one collection as a pressable card: a picture, a shade over its lower part and a title of
 * up to two lines on top. The layers are painted in the order they are written, so the title must
 * stay last to be readable. A press hands the whole collection back to the parent, which decides
 * what to do with it.
 */
import { colors, LinearGradient, Touchable, Typography } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResponsiveImage } from '@/components';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { CategoriesEntryScreenTestIds } from './CategoriesEntryScreenTestIds';
import {
  COLLECTION_CARD_BORDER_RADIUS,
  COLLECTION_CARD_HEIGHT,
  COLLECTION_CARD_SHADOW,
  COLLECTION_CARD_WIDTH,
} from './entryLook';

/**
 * The overlay stands on the card's bottom edge and is 8.471 taller than the card's 218, so the
 * face clips its top. With stops at 0.5 and 0.75, the shade begins about 113 above the bottom and
 * is at its darkest from about 57 down.
 */
const COLLECTION_CARD_OVERLAY_HEIGHT = 226.471;
const COLLECTION_CARD_LABEL_PADDING_HORIZONTAL = 19.412;
const COLLECTION_CARD_LABEL_PADDING_VERTICAL = 22.647;
const COLLECTION_CARD_TITLE_FONT_SIZE = 16;
// Android cuts accents and descenders off a tighter line.
const COLLECTION_CARD_TITLE_LINE_HEIGHT = 20;

/**
 * Two hex digits are appended for the alpha, so this has to be a hex colour without one: 00 is
 * clear and 8C is 140 of 255, about 55%.
 */
const SHADE = colors['blackAlpha-full'];

type Props = { collection: DiscoveryCollection; onPress(collection: DiscoveryCollection): void };

export const CollectionCard = memo(function CollectionCard({ collection, onPress }: Props) {
  return (
    <Touchable
      testID={CategoriesEntryScreenTestIds.collectionCard}
      aria-label={collection.title}
      pressedOpacity={0.9}
      onPress={() => onPress(collection)}
      style={styles.card}
    >
      <View style={styles.face}>
        {!!collection.hero_image_url && (
          <ResponsiveImage source={collection.hero_image_url} containerStyle={StyleSheet.absoluteFill} />
        )}
        <LinearGradient
          colors={[`${SHADE}00`, `${SHADE}8C`]}
          locations={[0.5, 0.75]}
          style={styles.overlay}
        />
        <Typography
          emphasized
          color="white"
          fontSize={COLLECTION_CARD_TITLE_FONT_SIZE}
          lineHeight={COLLECTION_CARD_TITLE_LINE_HEIGHT}
          letterSpacing={-0.18}
          numberOfLines={2}
          style={styles.title}
        >
          {collection.title}
        </Typography>
      </View>
    </Touchable>
  );
});

/**
 * The card carries the shadow, while the face inside it clips the picture and shade to the same
 * rounded corners. The face ignores touches, which leaves them to the card, and its own colour
 * shows where there is no picture.
 */
const styles = StyleSheet.create({
  card: {
    width: COLLECTION_CARD_WIDTH,
    height: COLLECTION_CARD_HEIGHT,
    borderRadius: COLLECTION_CARD_BORDER_RADIUS,
    boxShadow: COLLECTION_CARD_SHADOW,
  },
  face: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: COLLECTION_CARD_BORDER_RADIUS,
    backgroundColor: colors['accent-400'],
    pointerEvents: 'none',
  },
  overlay: { position: 'absolute', left: 0, right: 0, bottom: 0, height: COLLECTION_CARD_OVERLAY_HEIGHT },
  title: {
    marginHorizontal: COLLECTION_CARD_LABEL_PADDING_HORIZONTAL,
    marginBottom: COLLECTION_CARD_LABEL_PADDING_VERTICAL,
  },
});
