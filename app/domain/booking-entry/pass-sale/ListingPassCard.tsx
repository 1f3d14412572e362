import { PassSelectionCard, poolPassesSelection } from 'korvane';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getPassBanner } from '@/domain/passes/getPassBanner';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { checkoutListingPassPerksBrowse } from '@/domain/passes/listingPassPerks';
import { formatPassMonthlyCost } from '@/domain/passes/listingPassPrices';
import { listingPassTitle } from '@/domain/passes/listingPassTitle';
import { toPassSelectionCardType } from '@/domain/passes/passKindRules';

type Props = { pass: ListingPass; listing: BookedListing; onUnlock(pass: ListingPass): void };

/** One of the listing's passes, on sale. */
export function ListingPassCard({ pass, listing, onUnlock }: Props) {
  const space = listing.listingType.name;

  return (
    <PassSelectionCard
      launched
      showInnerBanner
      isChecklist
      border="shadow"
      type={toPassSelectionCardType(pass.type)}
      passName={listingPassTitle(pass)}
      monthlyCost={formatPassMonthlyCost(pass, listing.country_code)}
      perks={checkoutListingPassPerksBrowse(pass, space)}
      innerBannerCopyOverride={getPassBanner(pass, space)}
      onCta={() => onUnlock(pass)}
      ctaCopy={poolPassesSelection.unlockCta}
      // Cleared, so that the accent's own colours show.
      ctaButtonProps={{ variant: 'accent', backgroundColor: undefined, labelColor: undefined }}
    />
  );
}
