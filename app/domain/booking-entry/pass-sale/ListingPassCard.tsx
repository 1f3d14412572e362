import { PassSelectionCard, poolPassesSelection } from 'korvane';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { toPassSelectionCardType } from '@/domain/passes/kinds/passKindRules';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { listingPassTitle } from '@/domain/passes/listingPassTitle';
import { formatPassMonthlyCost } from '@/domain/passes/prices/listingPassPrices';
import { getPassBanner } from '@/domain/passes/terms/getPassBanner';
import { checkoutListingPassPerksBrowse } from '@/domain/passes/terms/listingPassPerks';

type Props = {
  pass: ListingPass;
  listing: BookedListing;
  onUnlock(pass: ListingPass, listing: BookedListing): void;
};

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
      onCta={() => onUnlock(pass, listing)}
      ctaCopy={poolPassesSelection.unlockCta}
      // Cleared, so that the accent's own colours show.
      ctaButtonProps={{ variant: 'accent', backgroundColor: undefined, labelColor: undefined }}
    />
  );
}
