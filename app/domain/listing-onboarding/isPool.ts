import type { ListingType } from '@/core/enums/listing';

/** Until its host says otherwise, a space is a pool. */
export const isPool = (type?: ListingType | null) => !type || type === 'pool';
