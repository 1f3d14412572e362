import { useState } from 'react';
import type { DepositListing } from './getMyListingSecurityDeposit';

const USUAL_GUESTS = 30;

/** What a host has chosen for a listing and not saved yet, and otherwise what the listing has. */
export function useListingSecurityDepositStore(listing?: DepositListing) {
  const saved = {
    // A listing without a deposit may report 0 guests, which would save none.
    minimumGuests: listing?.security_deposit_min_guests || USUAL_GUESTS,
    /** In cents. */
    securityDepositAmount: listing?.security_deposit_minor ?? undefined,
  };
  const [chosen, setChosen] = useState<Partial<typeof saved>>({});
  const choose = (part: typeof chosen) => setChosen((now) => ({ ...now, ...part }));

  return {
    ...saved,
    ...chosen,
    setMinimumGuests: (minimumGuests: number) => choose({ minimumGuests }),
    setSecurityDepositAmount: (securityDepositAmount: number) => choose({ securityDepositAmount }),
    forget: () => setChosen({}),
  };
}
