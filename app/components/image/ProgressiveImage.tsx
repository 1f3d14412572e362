import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { type ImageResizeMode, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ImageLayer } from './handleImageError';
import { placeholderImage } from './placeholderImage';
import type { ResponsiveImageProps } from './ResponsiveImageProps';
import { isImgix, renditionUrl } from './rendition';
import { VideoThumbnail } from './VideoThumbnail';

type Props = Omit<ResponsiveImageProps, 'source'> & {
  source: string | undefined;
  previewUri: string | undefined;
  /** The source is shown as it is, so there is no width to wait for. */
  untouched?: boolean;
  onFailure?(layer: ImageLayer, error?: string): void;
};

const CONTENT_FITS: Record<ImageResizeMode, ImageContentFit> = {
  center: 'scale-down',
  contain: 'contain',
  cover: 'cover',
  none: 'none',
  repeat: 'cover',
  stretch: 'fill',
};

/** The box of both responsive images: a preview until the rendition that fits it has loaded. */
export function ProgressiveImage({
  source,
  previewUri,
  untouched,
  onFailure,
  width,
  height,
  fit,
  fill,
  ar,
  flip,
  fpx,
  fpy,
  fpz,
  useDpr,
  containerStyle,
  imageOptions,
  transparentBackground,
  isVideoThumbnail,
  resizeMode = 'cover',
  defaultSource,
  resizeMethod: _resizeMethod,
  ...rest
}: Props) {
  const [showsPreview, setShowsPreview] = useState(!transparentBackground);
  const [measuredWidth, setMeasuredWidth] = useState<number>();

  const askedWidth = measuredWidth ?? width;
  const rendition = { height, fit, fill, ar, flip, fpx, fpy, fpz, useDpr };
  const sizedUri =
    source && askedWidth ? renditionUrl(source, { ...rendition, width: askedWidth }) : undefined;
  const mainUri = untouched ? source : sizedUri;

  const {
    contentFit = CONTENT_FITS[resizeMode],
    alt = '',
    onLoad,
    onError,
    ...options
  } = { ...imageOptions, ...rest };
  const label = options.accessibilityLabel ?? alt;
  // With the key, a recycled list cell lets go of its last picture at once.
  const bothLayers = {
    contentFit,
    placeholderContentFit: 'cover',
    recyclingKey: source,
    draggable: false,
  } as const;

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser measures a covered screen as 0 wide, and its pictures would load again on the way back.
    if (layout.width > 0) setMeasuredWidth(layout.width);
  }

  return (
    <View style={[styles.box, containerStyle]} onLayout={width ? undefined : measure}>
      {showsPreview && (
        <Image
          {...bothLayers}
          aria-hidden
          source={previewUri}
          placeholder={source && isImgix(source) ? undefined : placeholderImage}
          style={StyleSheet.absoluteFill}
          onError={({ error }) => onFailure?.('background', error)}
        />
      )}
      {!!mainUri && (
        <Image
          {...bothLayers}
          placeholder={defaultSource}
          accessible={!!label}
          {...options}
          accessibilityLabel={label}
          source={mainUri}
          style={StyleSheet.absoluteFill}
          onLoad={(event) => {
            setShowsPreview(false);
            onLoad?.(event);
          }}
          onError={(event) => {
            onFailure?.('main', event.error);
            onError?.(event);
          }}
        />
      )}
      {isVideoThumbnail && <VideoThumbnail />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
});
