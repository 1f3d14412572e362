import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';

/** What each editor of prices is told. */
export type PriceEditorProps = {
  listingId: string;
  enteredFrom?: EnteredFrom;
  /** In place of opening the pricing hub after a save. */
  onDone?(): void;
};

export type PriceRoutes = {
  ListingPriceScreen: Partial<PriceEditorProps> & { pricingScheme?: string };
};
