import { StyleSheet, View } from 'react-native';
import { CoverImage } from '../layout/CoverImage';
import { presets } from '../presets';
import type { ImageInput } from '../styles/normalizeImageSource';
import { colors } from '../tokens/colors';
import { BannerPill, type NotificationBanner } from './BannerPill';
import { type CardCopy, CardCopyBlock } from './CardCopyBlock';
import { NotificationCtaButton, type NotificationCtaButtonProps } from './NotificationCtaButton';

export type NotificationListingCardProps = CardCopy & {
  coverImage: ImageInput;
  upperBanner?: NotificationBanner;
  lowerBanner?: NotificationBanner;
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
});
