import type { AttractionCardProps } from '@/domain/listing-guests/AttractionCard';
import { isPool } from '@/domain/listing-onboarding/isPool';

type Card = Omit<AttractionCardProps, 'locked'> & { id: string };

/** A card with the text and picture for pools. `elsewhere` replaces them for other spaces. */
export type SpaceKind = Card & { elsewhere: Pick<AttractionCardProps, 'icon'> & { title?: string } };

export const suitSpace = (
  { elsewhere, ...card }: SpaceKind,
  listingType: Parameters<typeof isPool>[0],
): Card => (isPool(listingType) ? card : { ...card, ...elsewhere });
