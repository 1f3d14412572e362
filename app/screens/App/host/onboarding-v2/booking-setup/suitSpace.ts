import type { AttractionCardProps } from '@/domain/listing-guests/AttractionCard';
import { isPool } from '@/domain/listing-onboarding/isPool';

type Card = Omit<AttractionCardProps, 'locked'> & { id: string };

/** What a space attracts, as it is said and drawn for pools, and what differs `elsewhere`. */
export type SpaceKind = Card & { elsewhere: Pick<AttractionCardProps, 'icon'> & { title?: string } };

export const suitSpace = (
  { elsewhere, ...card }: SpaceKind,
  listingType: Parameters<typeof isPool>[0],
): Card => (isPool(listingType) ? card : { ...card, ...elsewhere });
