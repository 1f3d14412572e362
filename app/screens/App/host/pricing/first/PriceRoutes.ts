import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';

/** The properties of each scheme's price editor. */
export type PriceEditorProps = {
  listingId: string;
  enteredFrom?: EnteredFrom;
  /** Called after a save, which otherwise opens the pricing hub. */
  onDone?(): void;
  /** Hears whether the host has changed something, or is about to: then the editor must stay. */
  onTouch(isTouched: boolean): void;
};

export type PriceRoutes = {
  ListingPriceScreen: Partial<Omit<PriceEditorProps, 'onTouch'>> & { pricingScheme?: string };
};
