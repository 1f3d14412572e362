/*
 * Finds the drawing for a listing's type, with a general one for a type that is missing or has no
 * entry.
 */
import type { Drawing } from '@/components';
import type { ListingType, ListingTypeName } from '@/core/enums/listing';
import { mapMarkerAssets } from './mapMarkerAssets';

/**
 * The keys must be `ListingType` names, which `satisfies` checks.
 */
const ICONS: Partial<Record<string, Drawing>> = {
  pool: mapMarkerAssets.Pool,
  home: mapMarkerAssets.Home,
  pickleball: mapMarkerAssets.Pickleball,
  tennisCourt: mapMarkerAssets.TennisCourt,
  basketballCourt: mapMarkerAssets.BasketballCourt,
} satisfies Partial<Record<ListingType, Drawing>>;

export const getListingTypeIcon = (type?: ListingTypeName) => ICONS[type ?? ''] ?? mapMarkerAssets.Discover;
