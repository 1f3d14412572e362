import type { ImageProps } from 'expo-image';
import type { ImageResizeMode, ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { Rendition } from './rendition';

type ImageOptions = Omit<ImageProps, 'source' | 'style' | 'resizeMode' | 'defaultSource'>;

export type ResponsiveImageProps = Rendition &
  ImageOptions & {
    /** An address. A picture that ships with the app goes to a plain `Image` instead. */
    source: string | null | undefined;
    /** Sizes and shapes the box, which the picture fills. */
    containerStyle?: StyleProp<ViewStyle>;
    /** For the main image, as is every prop that is not named here. */
    imageOptions?: ImageOptions;
    /** Nothing shows until the main image has loaded. */
    transparentBackground?: boolean;
    /** Adds a play mark. */
    isVideoThumbnail?: boolean;
    /** "cover" by default. */
    resizeMode?: ImageResizeMode;
    /** Shown until the main image has loaded, and when it fails. */
    defaultSource?: ImageProps['placeholder'];
    /** No effect: the picture is always decoded at the size of its box. */
    resizeMethod?: 'auto' | 'resize' | 'scale' | 'none';
    /** Handed to the image view, which does not zoom. */
    allowZoom?: boolean;
    /** No effect: use `containerStyle`. */
    style?: StyleProp<ImageStyle>;
  };
