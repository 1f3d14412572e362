/*
 * Turns one pass of a listing into a card with its price, perks and banner, and starts the
 * purchase from its button. The card decides nothing about who may buy: it passes the press to
 * `onUnlock` and shows the button as busy until that is settled.
 */
import { PassSelectionCard, poolPassesSelection } from 'korvane';
import { useSubmit } from '@/components/form/useSubmit';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { toPassSelectionCardType } from '@/domain/passes/kinds/passKindRules';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { listingPassTitle } from '@/domain/passes/listingPassTitle';
import { formatPassMonthlyCost } from '@/domain/passes/prices/listingPassPrices';
import { getPassBanner } from '@/domain/passes/terms/getPassBanner';
import { checkoutListingPassPerksBrowse } from '@/domain/passes/terms/listingPassPerks';
import type { useUnlockPass } from './useUnlockPass';

type Props = {
  pass: ListingPass;
  listing: BookedListing;
  /**
   * The owner calls `useUnlockPass` and should also render a sheet with its `underAgeSheet` ref;
   * without one, `admitGuest` falls back on a toast.
   */
  onUnlock: ReturnType<typeof useUnlockPass>['unlockPass'];
};

/** One of the listing's passes, on sale. */
export function ListingPassCard({ pass, listing, onUnlock }: Props) {
  const space = listing.listingType.name;
  // `isInFront` is handed through, so that `unlockPass` can drop its result if the guest has moved
  // on while the server was asked.
  const [unlock, isUnlocking] = useSubmit((isInFront) => onUnlock(pass, listing, isInFront));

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
      onCta={unlock}
      ctaCopy={poolPassesSelection.unlockCta}
      // Cleared, so that the accent's own colours show.
      ctaButtonProps={{
        variant: 'accent',
        backgroundColor: undefined,
        labelColor: undefined,
        isBusy: isUnlocking,
      }}
    />
  );
}
