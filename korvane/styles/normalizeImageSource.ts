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

/** False for the photo of somebody who has none, which servers send as an empty address. */
export function hasPicture(image?: ImageInput | null): image is ImageInput {
  return typeof image === 'number' || (!!image && !!normalizeImageSource(image).uri);
}
