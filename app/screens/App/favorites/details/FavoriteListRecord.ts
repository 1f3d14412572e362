import type { FavCollectionQuery } from '@/core/graphql/generated';

/** A list as its own screen loads it, with its first listings. */
export type FavoriteListRecord = FavCollectionQuery['favCollection'];
