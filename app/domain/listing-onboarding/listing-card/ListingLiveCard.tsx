import { Image, type ImageSource } from 'expo-image';
import { Button, colors, ProgressBar, presets, shadows, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { poolDefaultImage } from '@/components/image/poolDefaultImage';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { SpaceEmblem } from '@/domain/listing-onboarding/SpaceEmblem';

type Props = {
  /** An address, or a picture that ships with the app. Without either, the card shows what kind of space it is. */
  imageUrl?: string | number | ImageSource | null;
  title: string;
  subtitle: string;
  priceLabel?: string;
  progressPercent?: number;
  imageHeight?: number;
  onPreviewPress?(): void;
  /** Shows the card's shape. */
  loading?: boolean;
  /** Given where the listing did not load. */
  onRetry?(): void;
  /** Under the words. */
  children?: ReactNode;
};

/** A preview of the listing as guests will see it, for a host who is still at work on it. */
export function ListingLiveCard({
  imageUrl,
  title,
  subtitle,
  priceLabel,
  progressPercent = 0,
  imageHeight = 190,
  onPreviewPress,
  loading = false,
  onRetry,
  children,
}: Props) {
  const height = useImageHeight(imageHeight);

  if (onRetry && !loading) {
    return (
      <View style={[styles.card, styles.failed]}>
        <LoadFailure message="We couldn’t load your listing." onRetry={onRetry} />
      </View>
    );
  }

  return (
    <View style={styles.card}>
      <View style={[styles.picture, { height }]}>
        {loading ? <SkeletonLoader style={StyleSheet.absoluteFill} /> : <Picture imageUrl={imageUrl} />}
        {!!onPreviewPress && !loading && (
          <Button
            size="sm"
            variant="secondary"
            buttonStyle="capsule"
            aria-label="Preview your listing"
            onPress={onPreviewPress}
            style={styles.preview}
          >
            Preview
          </Button>
        )}
      </View>
      {loading ? (
        <View aria-busy aria-label="Loading" style={[styles.words, styles.pending]}>
          <SkeletonLoader width="70%" height={20} style={styles.line} />
          <SkeletonLoader width="45%" height={16} style={styles.line} />
          <SkeletonLoader width="30%" height={16} style={styles.line} />
        </View>
      ) : (
        <View style={styles.words}>
          {!!title && (
            <Typography size="lg" weight="bold" numberOfLines={2}>
              {title}
            </Typography>
          )}
          {!!subtitle && <Typography color="text-secondary">{subtitle}</Typography>}
          {!!priceLabel && <Typography weight="semibold">{priceLabel}</Typography>}
          {progressPercent > 0 && <Progress percent={progressPercent} />}
          {children}
        </View>
      )}
    </View>
  );
}

/** The words around it need the same room in any window, and the picture takes what is left or missing. */
function useImageHeight(usual: number) {
  const share = (useWindowDimensions().height - 360) / 320;
  return Math.round(usual * Math.min(Math.max(share, 0.7), 1.5));
}

function Picture({ imageUrl }: Pick<Props, 'imageUrl'>) {
  const listingType = useOnboardingListingType();
  // A court must not look like a pool, not even while its photo loads.
  const standIn = isPool(listingType) ? poolDefaultImage : undefined;
  const source = imageUrl || standIn;
  if (!source) return <SpaceEmblem type={listingType} size={96} />;

  return typeof source === 'string' ? (
    <ResponsiveImage
      source={source}
      defaultSource={standIn}
      transparentBackground
      containerStyle={StyleSheet.absoluteFill}
    />
  ) : (
    <Image source={source} placeholder={standIn} alt="" style={StyleSheet.absoluteFill} />
  );
}

function Progress({ percent }: { percent: number }) {
  return (
    <View style={styles.progress}>
      <ProgressBar variant="percentage" value={percent} height={8} />
      <Typography aria-hidden size="sm" weight="semibold" color="text-accent">
        {`${percent}% complete`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: moderateScale(24),
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  failed: { padding: presets[3] },
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['accent-100'] },
  // White, since most pictures have a pale sky.
  preview: {
    position: 'absolute',
    top: 10,
    right: 10,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  words: { gap: 2, paddingHorizontal: presets[3], paddingTop: 12, paddingBottom: presets[3] },
  pending: { gap: 12 },
  line: { borderRadius: 6 },
  progress: { gap: 6, marginTop: presets[2] },
});
