import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { type ImageInput, normalizeImageSource } from '../styles/normalizeImageSource';

type Props = { image: ImageInput; onError?(): void };

/** A picture that fills the box around it, cropped. The box's own colour shows until it is there. */
export function CoverImage({ image, onError }: Props) {
  const { source, uri } = normalizeImageSource(image);

  return (
    <Image
      source={source}
      // A recycled row must not show the last one's picture.
      recyclingKey={uri}
      contentFit="cover"
      transition={150}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
