import { isValidImageUri } from '@/components/image/isValidImageUri';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';

type Props = {
  url: string | null | undefined;
  width: number;
  /** Names the caller in the log of what is no address. */
  context: string;
};

/** Fills its parent with the listing that goes off season. */
export const OffSeasonPhoto = ({ url, width, context }: Props) => (
  <ListingPhoto url={isValidImageUri(url, context) ? url : undefined} width={width} />
);
