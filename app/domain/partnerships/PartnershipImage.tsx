/*
 * Draws a sponsor's picture from a remote address, as a small logo or at a width that the caller
 * sets. The height follows from width and aspect ratio, and the ratio switches from the given one
 * to the picture's own once it has loaded.
 */
import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, useWindowDimensions } from 'react-native';
import { isValidImageUri, verticalSpacing } from '@/components';

const LOGO_ASPECT_RATIO = 4.5;

type Props = {
  url?: string | null;
  /** Width over height, until the picture's own is known. */
  incomingAspectRatio?: number;
  /** Without it the picture has the size of a sponsor's logo. */
  incomingWidth?: number;
  skipAspectRatioCalculation?: boolean;
  incomingStyle?: StyleProp<ImageStyle>;
};

export function PartnershipImage({
  url,
  incomingAspectRatio = LOGO_ASPECT_RATIO,
  incomingWidth,
  skipAspectRatioCalculation = false,
  incomingStyle,
}: Props) {
  // The ratio is kept with its address, so a new `url` falls back to `incomingAspectRatio` until
  // its own picture has loaded.
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();
  // A window 360 wide gives a logo of 108 by 24; from 400 on, the width stays at 120.
  const logoWidth = Math.min(useWindowDimensions().width * 0.3, 120);
  if (!isValidImageUri(url, 'PartnershipImage')) return null;

  const aspectRatio = measured?.url === url ? measured.ratio : incomingAspectRatio;
  return (
    <Image
      aria-hidden
      accessibilityLabel=""
      source={{ uri: url }}
      cachePolicy="memory-disk"
      style={[
        { aspectRatio, width: incomingWidth || logoWidth },
        incomingWidth ? incomingStyle : { marginTop: verticalSpacing.tiny },
      ]}
      onLoad={({ source: { width, height } }) => {
        if (!skipAspectRatioCalculation && width && height) setMeasured({ url, ratio: width / height });
      }}
    />
  );
}
