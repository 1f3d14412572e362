import { Typography } from 'korvane';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LagunexSvg, verticalSpacing } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { isLowWindow } from '@/domain/referrals/isLowWindow';
import { getCardDimensions, type PromoCardSize } from './getCardDimensions';

const LOGO_SIDE = 32;
const FONT_SIZE = 30;
const LINE_HEIGHT = 32;

type PromoCardProps = {
  /** Left out while it is not known: the card then names none. */
  giftAmount?: number | null;
  /** "compact" is for a card among news. */
  size?: PromoCardSize;
  variant?: keyof typeof promoCardVariants;
  /** The card is exactly this wide, and its surroundings are the parent's. */
  containerWidth?: number;
  onImageLoad?(): void;
};

/** The gift card of an invitation, with the amount that a friend gets. */
export function PromoCard({
  giftAmount = null,
  size = 'default',
  variant = 'default',
  containerWidth,
  onImageLoad,
}: PromoCardProps) {
  const window = useWindowDimensions();
  const { picture, width, height, places } = promoCardVariants[variant];
  const { logo, amount } = places[size];
  const { cardWidth, cardHeight } = getCardDimensions(size, { width, height }, window, containerWidth);
  const scale = cardWidth / width;
  const standsAlone = size === 'default' && containerWidth === undefined;
  const marginTop = isLowWindow(window) ? verticalSpacing.medium : verticalSpacing.large;

  return (
    <View style={[styles.wrapper, standsAlone && [styles.alone, { marginTop }]]}>
      {/* A story is captured from it, so the platform must not merge it into its parent. */}
      <View collapsable={false} style={{ width: cardWidth, height: cardHeight }}>
        <Image
          aria-hidden
          source={picture}
          // Else a capture could catch it half transparent.
          fadeDuration={0}
          resizeMode="contain"
          onLoad={onImageLoad}
          style={styles.picture}
        />
        <View style={[styles.mark, styles.logo, { left: logo.x * scale, top: logo.y * scale }]}>
          <LagunexSvg icon="Duckie" width={LOGO_SIDE * scale} height={LOGO_SIDE * scale} color="white" />
        </View>
        <Typography
          variant="title"
          weight="extrabold"
          color="white"
          allowFontScaling={false}
          numberOfLines={1}
          fontSize={FONT_SIZE * scale}
          lineHeight={LINE_HEIGHT * scale}
          style={[
            styles.mark,
            styles.amount,
            { right: (width - amount.right) * scale, top: amount.y * scale },
          ]}
        >
          {giftAmount === null ? '' : Localization().formatCurrency(giftAmount, { showZeroCents: false })}
        </Typography>
      </View>
    </View>
  );
}

/** Where things stand on each picture, in the units of its own size. An amount is placed by its right edge. */
const promoCardVariants = {
  default: {
    picture: require('@/assets/referrals/promo-card.png') as number,
    width: 359,
    height: 256,
    places: {
      default: { logo: { x: 42, y: 57 }, amount: { right: 305, y: 39 } },
      compact: { logo: { x: 44, y: 58 }, amount: { right: 302, y: 36 } },
    },
  },
  stories: {
    picture: require('@/assets/referrals/promo-card-stories.png') as number,
    width: 357,
    height: 258,
    places: {
      default: { logo: { x: 42, y: 58 }, amount: { right: 303, y: 40 } },
      compact: { logo: { x: 44, y: 58 }, amount: { right: 300, y: 37 } },
    },
  },
};

/** The pictures show a card that leans, and what is drawn onto it leans along. */
const CARD_TILT = '-3.92deg';

const styles = StyleSheet.create({
  wrapper: { alignItems: 'center' },
  alone: { width: '100%', marginBottom: verticalSpacing.small },
  picture: { width: '100%', height: '100%' },
  mark: { position: 'absolute', pointerEvents: 'none', transform: [{ rotate: CARD_TILT }] },
  // Turned about the corner by which each is placed.
  logo: { transformOrigin: 'top left' },
  amount: { transformOrigin: 'top right' },
});
