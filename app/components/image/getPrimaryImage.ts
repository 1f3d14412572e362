import { Dimensions } from 'react-native';
import { safeAddImgixParams } from '@/components/utils/safeAddImgixParams';
import { findCover } from './findCover';
import { poolDefaultImage } from './poolDefaultImage';

type ListingImage<Id> = { id?: Id; url?: string | null; cover?: boolean | number | null };

type PrimaryImage<Id = number> = { id?: Id; uri?: string; cache: 'force-cache' };

/** An image's `source` for a listing's card: its cover, else its first photo, else the default picture. */
export function getPrimaryImage<Id>(
  images: readonly (ListingImage<Id> | null | undefined)[] | null | undefined,
): PrimaryImage<Id> | typeof poolDefaultImage {
  const image = findCover(images);
  if (!image) return poolDefaultImage;

  const width = Dimensions.get('window').width - 60;
  const uri = safeAddImgixParams(image.url ?? undefined, `w=${width}&h=134&fit=crop`);
  return { id: image.id, uri, cache: 'force-cache' };
}
