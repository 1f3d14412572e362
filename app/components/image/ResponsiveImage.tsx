import { appendQuery } from '@/components/utils/appendQuery';
import { handleImageError } from './handleImageError';
import { isValidImageUri } from './isValidImageUri';
import { ProgressiveImage } from './ProgressiveImage';
import type { ResponsiveImageProps } from './ResponsiveImageProps';
import { isImgix } from './rendition';

/** A remote picture in the size of its box. What it refuses or fails to load goes to the remote log. */
export function ResponsiveImage({ source, ...rest }: ResponsiveImageProps) {
  if (!isValidImageUri(source, 'ResponsiveImage')) return null;

  return (
    <ProgressiveImage
      {...rest}
      source={source}
      previewUri={isImgix(source) ? appendQuery(source, 'w=10&h=0&auto=format,compress&blur=10') : source}
      onFailure={(layer, error) => handleImageError(source, layer, error)}
    />
  );
}
