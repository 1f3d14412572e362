import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { poolDefaultImage, ResponsiveImage } from '@/components';

type Props = { url?: string; width: number; onLoadEnd?(): void };

/** Fills its parent. Without an address, or when that fails, it is the stand-in picture. */
export function ListingPhoto({ url, width, onLoadEnd }: Props) {
  const [failedUrl, setFailedUrl] = useState<string>();

  if (!url || url === failedUrl) {
    return (
      <Image
        testID="default-listing-photo"
        source={poolDefaultImage}
        alt=""
        style={StyleSheet.absoluteFill}
      />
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
