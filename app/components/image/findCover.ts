type Coverable = { cover?: boolean | number | null };

/** The picture that stands for a listing: its cover, else its first. */
export const findCover = <Image extends Coverable>(images?: readonly (Image | null | undefined)[] | null) =>
  images?.find((image) => image?.cover) ?? images?.[0];
