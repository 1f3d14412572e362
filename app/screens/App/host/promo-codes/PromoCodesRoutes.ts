import type { HostPressedCreatePromoCodeEnteredFrom } from '@/core/analytics/plan/enums';
import type { RootRoutes } from '@/core/navigation/routes';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';

/** What the way into the promo codes can ask for. All of its screens get it. */
type PromoCodesOptions = {
  fromScreen?: HostPressedCreatePromoCodeEnteredFrom;
  /** The new code goes to this screen, which saves it, as `promo`. */
  screenToNavigateOnSave?: keyof RootRoutes;
  goBackToPreviousScreen?: boolean;
  minDaysAway?: number;
  minDiscount?: number;
  isFansPromoFlow?: boolean;
  title?: string;
};

type Common = PromoCodesOptions & { selectedListingId: string };

export type PromoCodesRoutes = {
  PromoCodesIntro: Common;
  PromoCodesList: Common & { incomingCodes?: ListingPromocode[] };
  CreatePromoCode: Common & { isFeaturedPromoFlow?: boolean };
  PromoCodeDetail: Common & {
    /** A code, or the name of one of `codes`. */
    promoObjectOrCode: ListingPromocode | string;
    codes?: ListingPromocode[];
  };
  FeaturedPromoEducation: Common & { listingId: string; codes?: ListingPromocode[] };
  FeaturedPromoCodeSelection: Common & { listingId: string; availablePromoCodes?: ListingPromocode[] };
  FeaturedPromoCodeMessage: Common & { listingId: string; promo: ListingPromocode; isNewPromo?: boolean };
};

/** The screen to open first, with `params` over those that all screens get. */
type InnerScreen = {
  [Name in keyof PromoCodesRoutes]: { screen: Name; params?: Partial<PromoCodesRoutes[Name]> };
}[keyof PromoCodesRoutes];

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PromoCodesManagement:
      | (PromoCodesOptions & {
          /** Without it, the host's selected listing. */
          listingId?: string;
          shouldTrack?: boolean;
        } & (InnerScreen | { screen?: undefined }))
      | undefined;
  }
}
