import { appendQuery } from '@/components/utils/appendQuery';
import { ProgressiveImage } from './ProgressiveImage';
import type { ResponsiveImageProps } from './ResponsiveImageProps';
import { isImgix } from './rendition';

/** For what may be a photo just taken: it checks and logs nothing, and without a source shows the placeholder. */
export function ResponsiveImageV2({ source, ...rest }: ResponsiveImageProps) {
  const uri = typeof source === 'string' ? source : undefined;

  return (
    <ProgressiveImage
      {...rest}
      source={uri}
      previewUri={uri && isImgix(uri) ? appendQuery(uri, 'w=10&auto=format,compress&blur=10') : undefined}
      untouched={uri?.startsWith('data:image')}
    />
  );
}
