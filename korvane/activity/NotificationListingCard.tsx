/*
 * Lays out a listing as a card: a cover picture, a column of texts between two optional banners,
 * and a button. `NotificationListingCard` picks out the picture, the banners and the button's
 * props and hands whatever is left to `CardCopyBlock`, which draws the status, the title, the
 * lines and the prices. Both banners are drawn by `BannerPill`, the upper as wide as its words and
 * the lower as wide as the column.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { CoverImage } from '../layout/CoverImage';
import { presets } from '../presets';
import type { ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { resolveColor, type TextColor, textColor } from '../tokens/namedColors';
import { NotificationCtaButton, type NotificationCtaButtonProps } from './NotificationCtaButton';

/**
 * A field added here that is not part of the copy must also be named in the component's
 * parameters, or it travels on to `CardCopyBlock` in `copy`.
 */
export type NotificationListingCardProps = CardCopy & {
  /**
   * Hidden from screen readers. It fills a strip 140 points high whose grey ground shows wherever
   * the picture does not cover it.
   */
  coverImage: ImageInput;
  upperBanner?: NotificationBanner;
  lowerBanner?: NotificationBanner;
  /**
   * Spread onto the button as it is, so the button stays full width unless `full` is false here.
   */
  cta: NotificationCtaButtonProps;
};

/** The listing that an entry of the activity feed is about. */
export function NotificationListingCard({
  coverImage,
  upperBanner,
  lowerBanner,
  cta,
  ...copy
}: NotificationListingCardProps) {
  // The picture lies in the card's own box and the texts in a padded one, so the picture reaches
  // the edges and the card's `overflow` cuts it to the round corners.
  return (
    <View style={styles.card}>
      <View aria-hidden style={styles.cover}>
        <CoverImage image={coverImage} />
      </View>
      <View style={styles.body}>
        <View style={styles.texts}>
          {upperBanner && <BannerPill {...upperBanner} />}
          <CardCopyBlock {...copy} />
          {lowerBanner && <BannerPill {...lowerBanner} fullWidth />}
        </View>
        <NotificationCtaButton {...cta} />
      </View>
    </View>
  );
}

type CardCopy = {
  primaryCopy?: string;
  /** A line each. */
  secondaryCopy?: readonly string[];
  /**
   * Stands above the title behind a grey dot. The capitals come from the style; the string itself
   * is not changed.
   */
  listingStatus?: string;
  /**
   * Carries the row of prices: without it the price before a discount is not drawn either.
   */
  primaryPriceCopy?: string;
  /** The price before a discount, struck through. */
  secondaryPriceCopy?: string;
  /**
   * Centres the copy alone; the banners and the button keep their places.
   */
  copyCentered?: boolean;
};

function CardCopyBlock({
  primaryCopy,
  secondaryCopy = [],
  listingStatus,
  primaryPriceCopy,
  secondaryPriceCopy,
  copyCentered = false,
}: CardCopy) {
  // Text is centred by `textAlign` and a row by `justifyContent`, hence two styles. When the copy
  // is not centred both are `false`, which a style list skips.
  const text = copyCentered && styles.centredText;
  const row = copyCentered && styles.centredRow;

  // The `!!` turns an empty string into `false`. With a bare `&&` the empty string itself would
  // become a child of the view, and React Native takes strings only inside a text. The lines of
  // `secondaryCopy` have no such check, so an empty one still takes up a row.
  return (
    <View style={styles.block}>
      {!!listingStatus && (
        <View style={[styles.status, row]}>
          <View style={styles.dot} />
          <Typography
            size="xs"
            weight="semibold"
            color="text-secondary"
            letterSpacing={0.18}
            style={[styles.capitals, text]}
          >
            {listingStatus}
          </Typography>
        </View>
      )}
      {!!primaryCopy && (
        <Typography weight="bold" style={text}>
          {primaryCopy}
        </Typography>
      )}
      {secondaryCopy.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same words may stand twice.
        <Typography key={index} size="sm" weight="medium" color="text-secondary" style={text}>
          {line}
        </Typography>
      ))}
      {!!primaryPriceCopy && (
        <View style={[styles.prices, row]}>
          <Typography size="sm" weight="bold">
            {primaryPriceCopy}
          </Typography>
          {!!secondaryPriceCopy && (
            <Typography size="sm" weight="medium" color="text-secondary" style={styles.struck}>
              {secondaryPriceCopy}
            </Typography>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Both colours are names from the text palette, the background too.
 */
type NotificationBanner = { copy: string; backgroundColor?: TextColor; color?: TextColor };

/**
 * `color` serves the icon and the words: the icon gets it resolved, while the text takes the name.
 */
function BannerPill({
  copy,
  backgroundColor = 'accent-100',
  color = 'text-accent',
  fullWidth = false,
}: NotificationBanner & { fullWidth?: boolean }) {
  // A child of a column is stretched by default, so the pill needs `fitted` to shrink to its
  // words. The resolved background comes last in the list and thus wins over the fixed styles.
  return (
    <View
      style={[
        styles.pill,
        !fullWidth && styles.fitted,
        { backgroundColor: resolveColor(textColor, backgroundColor) },
      ]}
    >
      <Icon name="tag-filled" width={14} color={resolveColor(textColor, color)} />
      <Typography size="xs" weight="bold" letterSpacing={0.18} color={color} style={styles.copy}>
        {copy}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: 24,
    backgroundColor: colors['background-primary'],
    boxShadow: `0 8px 32px ${colors['blackAlpha-10']}`,
    overflow: 'hidden',
  },
  cover: { height: 140, backgroundColor: colors['neutralLight-300'] },
  body: { gap: presets[3], padding: 20 },
  texts: { gap: 12 },
  block: { gap: presets[1] },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: presets[1] },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors['neutralLight-600'] },
  capitals: { flexShrink: 1, textTransform: 'uppercase' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  struck: { textDecorationLine: 'line-through' },
  centredText: { textAlign: 'center' },
  centredRow: { justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 4,
    paddingRight: 10,
    paddingBottom: 3,
    paddingLeft: 6,
    borderRadius: 6,
  },
  fitted: { alignSelf: 'flex-start' },
  copy: { flexShrink: 1 },
});
