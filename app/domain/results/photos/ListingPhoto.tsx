import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { poolDefaultImage, ResponsiveImage } from '@/components';
import type { ListingType } from '@/core/enums/listing';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { SpaceEmblem } from '@/domain/listing-onboarding/SpaceEmblem';

type Props = {
  url?: string;
  width: number;
  /** A pool by default. */
  listingType?: ListingType;
  onLoadEnd?(): void;
};

const LARGEST_EMBLEM = 96;

/** Fills its parent. Without an address, or when that fails, it is a drawing of the listing's kind. */
export function ListingPhoto({ url, width, listingType, onLoadEnd }: Props) {
  const [failedUrl, setFailedUrl] = useState<string>();

  if (!url || url === failedUrl) {
    return isPool(listingType) ? (
      <Image
        testID="default-listing-photo"
        source={poolDefaultImage}
        alt=""
        style={StyleSheet.absoluteFill}
      />
    ) : (
      <View testID="default-listing-photo" style={[StyleSheet.absoluteFill, styles.emblem]}>
        <SpaceEmblem type={listingType} size={Math.min(LARGEST_EMBLEM, width / 2)} />
      </View>
    );
  }
  return (
    <ResponsiveImage
      testID="listing-photo"
      source={url}
      // Whole points, so that cards of almost one width share a rendition.
      width={Math.round(width)}
      containerStyle={StyleSheet.absoluteFill}
      // A preview would fetch and draw every photo of a long list twice.
      transparentBackground
      onLoadEnd={onLoadEnd}
      onError={() => setFailedUrl(url)}
    />
  );
}

const styles = StyleSheet.create({ emblem: { alignItems: 'center', justifyContent: 'center' } });
