import type { ReactNode } from 'react';
import type { ListingType } from '@/core/enums/listing';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import { renderPropertyControl } from './renderPropertyControl';

type Options = {
  listingType?: ListingType;
  onAfterGridSelection?(): void;
};

/** Draws single settings on a screen that is more than a form. None that is drawn needs to know its listing. */
export function useDynamicInputRenderer({ listingType, onAfterGridSelection }: Options = {}) {
  // Keeps its answer the same for effects. The compiler passes over a hook that calls no other, unless told.
  'use memo';

  return (property: ListingTypeProperty): ReactNode =>
    property.displayType === 'CardSelector'
      ? null
      : renderPropertyControl(property, { listingType, onAfterGridSelection });
}
