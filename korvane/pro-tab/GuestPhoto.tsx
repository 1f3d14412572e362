/*
 * Shows a guest's picture in a tinted disc, or an emoji where there is no picture or its load
 * failed. The uri is worked out on each render and compared with the last one that failed, which
 * CoverImage reports through onError.
 */
import { useState } from 'react';
import { CoverImage } from '../layout/CoverImage';
import { Disc } from '../layout/Disc';
import { hasPicture, type ImageInput, normalizeImageSource } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { useManageGuestPlaceholderEmoji } from './useManageGuestPlaceholderEmoji';

const SIZES = {
  md: { side: 60, emoji: { fontSize: 20, lineHeight: 22 } },
  sm: { side: 36, emoji: { fontSize: 14, lineHeight: 16 } },
};

type GuestPhotoProps = { image?: ImageInput; size: keyof typeof SIZES };

/** A guest without a photo, or whose photo is gone, is a piece of fruit. */
export function GuestPhoto({ image, size }: GuestPhotoProps) {
  const { side, emoji } = SIZES[size];
  const placeholder = useManageGuestPlaceholderEmoji();
  const [failedUri, setFailedUri] = useState<string>();
  const uri = image ? normalizeImageSource(image).uri : undefined;
  // A new uri differs from the failed one, so it gets its own try. Without the first test, an
  // undefined uri would equal the initial failedUri.
  const hasFailed = !!uri && uri === failedUri;

  return (
    <Disc aria-hidden side={side} style={{ backgroundColor: colors['accent-100'] }}>
      {hasPicture(image) && !hasFailed ? (
        <CoverImage image={image} onError={() => setFailedUri(uri)} />
      ) : (
        <Typography allowFontScaling={false} {...emoji}>
          {placeholder}
        </Typography>
      )}
    </Disc>
  );
}
