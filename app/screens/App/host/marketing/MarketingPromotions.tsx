import { BACK_LABEL, ScreenLayout } from '@/components';
import { HostMarketingTab } from './HostMarketingTab';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MarketingPromotions: undefined;
  }
}

/** The marketing page for the manage hub, which has no tab for it. */
export const MarketingPromotions = () => (
  <ScreenLayout preset="fixed" headerPreset="largeBold" leftType={BACK_LABEL} leftPreset="secondary">
    <HostMarketingTab />
  </ScreenLayout>
);
