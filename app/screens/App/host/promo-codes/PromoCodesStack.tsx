import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PromoCodesManagement:
      | {
          listingId?: string;
          screen?:
            | 'PromoCodesIntro'
            | 'PromoCodesList'
            | 'CreatePromoCode'
            | 'PromoCodeDetail'
            | 'FeaturedPromoEducation'
            | 'FeaturedPromoCodeSelection'
            | 'FeaturedPromoCodeMessage';
          params?: object;
          fromScreen?: string;
          shouldTrack?: boolean;
          screenToNavigateOnSave?: string;
          goBackToPreviousScreen?: boolean;
          minDaysAway?: number;
          minDiscount?: number;
          isFansPromoFlow?: boolean;
          title?: string;
          breadcrumbTitle?: string;
        }
      | undefined;
  }
}

export function PromoCodesStack() {
  return <NotBuiltYet title="Promo codes" />;
}
