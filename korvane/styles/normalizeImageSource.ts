import type { ImageRequireSource, ImageURISource } from 'react-native';

export type ImageInput = ImageRequireSource | ImageURISource | string;

export function normalizeImageSource(image: ImageInput): {
  source: ImageRequireSource | ImageURISource;
  uri: string | undefined;
} {
  if (typeof image === 'number') return { source: image, uri: undefined };
  const source = typeof image === 'string' ? { uri: image } : image;
  return { source, uri: source.uri };
}
