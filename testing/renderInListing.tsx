import type { ReactElement } from 'react';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

type Options = SandboxOptions & { listingId?: string; bookingConfig?: Partial<BookingConfig> };

/** Draws a piece of the listing page as the page does. Listing 1 is the demo host's pool. */
export const renderInListing = (
  element: ReactElement,
  { listingId = '1', bookingConfig, ...options }: Options = {},
) =>
  renderWithApp(
    <ListingDetailContext.Provider listingId={listingId} bookingConfig={{ adults: 2, ...bookingConfig }}>
      {element}
    </ListingDetailContext.Provider>,
    options,
  );
