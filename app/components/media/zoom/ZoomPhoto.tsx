/*
 * Shows one photo in a box that its parent zooms and moves through style, with a spinner until
 * loading ends. The loaded size goes up as an aspect ratio, and accessibility actions go up as
 * page numbers.
 */
import { Image, type ImageLoadEventData } from 'expo-image';
import { colors } from 'korvane';
import { type ComponentProps, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import type { Size } from './zoomRules';

/** Times the size at rest, so that a zoomed photo stays sharp. */
const RENDITION = 2;

/**
 * Whatever is not 'next' turns back, so a third action would need its own case in the handler.
 */
const TURNS = [
  { name: 'next', label: 'Next' },
  { name: 'previous', label: 'Previous' },
];

type Props = {
  url: string | null | undefined;
  index: number;
  isResponsiveImage: boolean;
  room: Size;
  /** How it is zoomed and moved. */
  style: ComponentProps<typeof Animated.View>['style'];
  onTurn(page: number): void;
  /**
   * Gets undefined when the loaded size yields no usable ratio, as 0 by 0 does.
   */
  onShape(aspectRatio: number | undefined): void;
  onError(): void;
};

export function ZoomPhoto({ url, index, isResponsiveImage, room, style, onTurn, onShape, onError }: Props) {
  // Starts true with each mount, so a new key from the parent brings the spinner back.
  const [isLoading, setLoading] = useState(true);

  // Shared by both image components, so that they report loading and errors alike.
  const photoProps = {
    source: url,
    // The box around it has the name.
    alt: '',
    onLoad: ({ source }: ImageLoadEventData) => onShape(source.width / source.height || undefined),
    // Runs after a failed load in expo-image as well, which ends the spinner there too.
    onLoadEnd: () => setLoading(false),
    onError,
    // It would be decoded at the size of its box, and blur when zoomed.
    allowDownscaling: false,
  };

  return (
    <>
      {isLoading && <ActivityIndicator aria-hidden color={colors.white} style={StyleSheet.absoluteFill} />}
      <Animated.View
        accessible
        role="img"
        aria-label={`Photo ${index + 1}`}
        accessibilityActions={TURNS}
        onAccessibilityAction={({ nativeEvent }) =>
          onTurn(index + (nativeEvent.actionName === 'next' ? 1 : -1))
        }
        style={[StyleSheet.absoluteFill, style]}
      >
        {isResponsiveImage ? (
          <ResponsiveImage
            {...photoProps}
            resizeMode="contain"
            fit="max"
            width={RENDITION * room.width}
            height={RENDITION * room.height}
            transparentBackground
            containerStyle={StyleSheet.absoluteFill}
          />
        ) : (
          <Image {...photoProps} contentFit="contain" draggable={false} style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
    </>
  );
}
