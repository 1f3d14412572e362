/*
 * Checks the two facts that the kinds with characteristics have in common.
 */
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';

/**
 * `=== true` keeps the result a boolean when the flag is missing.
 */
export const hasSpaceUseOrAda = ({
  spaceUseType,
  isAdaFriendly,
}: Pick<AdditionalDetails, 'spaceUseType' | 'isAdaFriendly'>) => !!spaceUseType || isAdaFriendly === true;
