import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import type { StyleProp } from 'react-native';
import { isValidImageUri, verticalSpacing, windowWidth } from '@/components';

const LOGO_ASPECT_RATIO = 4.5;
const logoSize = { width: Math.min(windowWidth * 0.3, 120), marginTop: verticalSpacing.tiny };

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
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();
  if (!isValidImageUri(url, 'PartnershipImage')) return null;

  const aspectRatio = measured?.url === url ? measured.ratio : incomingAspectRatio;
  return (
    <Image
      aria-hidden
      accessibilityLabel=""
      source={{ uri: url }}
      cachePolicy="memory-disk"
      style={[{ aspectRatio }, incomingWidth ? [{ width: incomingWidth }, incomingStyle] : logoSize]}
      onLoad={({ source: { width, height } }) => {
        if (!skipAspectRatioCalculation && width && height) setMeasured({ url, ratio: width / height });
      }}
    />
  );
}
