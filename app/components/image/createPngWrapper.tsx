import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

type PngWrapperProps = {
  width?: number | string;
  height?: number | string;
  style?: StyleProp<ImageStyle>;
};

const side = (given?: number | string) => Number(given) || 75;

/** Lets a picture stand where a drawing is expected. */
export function createPngWrapper(source: number) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when its module loads
  return function PngWrapper({ width, height, style }: PngWrapperProps) {
    'use no memo';
    return (
      <Image
        aria-hidden
        source={source}
        contentFit="contain"
        style={[{ width: side(width), height: side(height) }, style]}
      />
    );
  };
}
