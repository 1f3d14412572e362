import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostingGuidePageVariant as Page } from '../copy/hosting-guide/HostingGuidePageVariant';
import type { GuidePageProps, GuideWords } from './GuideLayout';
import { HostingGuideNavFooter } from './HostingGuideNavFooter';
import { navFooterCopy } from './navFooterCopy';
import { type BookingsActions, BookingsPage } from './pages/BookingsPage';
import { type DetailsActions, DetailsPage } from './pages/DetailsPage';
import { type HostingActions, HostingPage } from './pages/HostingPage';
import { type ListingActions, ListingPage } from './pages/ListingPage';
import { type PricingActions, PricingPage } from './pages/PricingPage';
import { type ProHostActions, ProHostPage } from './pages/ProHostPage';
import { type WelcomeActions, WelcomePage } from './pages/WelcomePage';

type Actions = WelcomeActions &
  HostingActions &
  DetailsActions &
  PricingActions &
  BookingsActions &
  ListingActions &
  ProHostActions;

const PAGES: Partial<Record<Page, ComponentType<GuidePageProps & GuideWords & Actions>>> = {
  [Page.Welcome]: WelcomePage,
  [Page.Hosting]: HostingPage,
  [Page.Details]: DetailsPage,
  [Page.Pricing]: PricingPage,
  [Page.Bookings]: BookingsPage,
  [Page.Listing]: ListingPage,
  [Page.ProHost]: ProHostPage,
};

export type HostingGuidePageProps = GuidePageProps &
  Actions & { pageVariant: Page; onNext(): void; onBack(): void };

/** One page of the guide over its footer. The caller decides which page, and what follows it. */
export function HostingGuidePage({
  variant,
  pageVariant,
  onNext,
  onBack,
  ...pageProps
}: HostingGuidePageProps & GuideWords) {
  const PageView = PAGES[pageVariant];

  return (
    <View style={styles.guide}>
      <View style={styles.body}>{PageView && <PageView variant={variant} {...pageProps} />}</View>
      <View style={styles.footer}>
        <HostingGuideNavFooter
          variant={variant}
          onNext={onNext}
          onBack={onBack}
          {...navFooterCopy(pageVariant, variant)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { flex: 1 },
  body: { flex: 1, minHeight: 0 },
  footer: { pointerEvents: 'box-none', position: 'absolute', left: 0, right: 0, bottom: 0 },
});
