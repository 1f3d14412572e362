import { isValidImageUri } from '@/components/image/isValidImageUri';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';

type Props = {
  url: string | null | undefined;
  width: number;
  /** Names the caller in the log if the URL is invalid. */
  context: string;
};

/** The listing's photo, which fills its parent. */
export const OffSeasonPhoto = ({ url, width, context }: Props) => (
  <ListingPhoto url={isValidImageUri(url, context) ? url : undefined} width={width} />
);
