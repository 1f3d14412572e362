import { proTabHeader } from 'korvane';
import { type ReactNode, useEffect, useState } from 'react';
import { ProDefaultTab } from '@/core/enums/marketing';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { ProTabActiveTab } from '@/domain/hosting/pro-tab/ProTabActiveTab';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';
import { FansTab } from './fans/FansTab';
import type { ProData } from './getProTab';
import { MarketingTab } from './marketing/MarketingTab';
import { ProTabContentSkeleton } from './ProTabContentSkeleton';
import { ProTabHeader } from './ProTabHeader';

type Props = {
  data: ProData;
  /** The listing that the data is about. */
  listingId: string;
  /** What a link asks for; else the server says where to begin. */
  initialTab?: ProTabActiveTab;
  /** Any value that is another one for each link. */
  linkHandlingID?: unknown;
  headerActions: ReactNode;
  listingSelector?: ReactNode;
  /** Another listing is being loaded. */
  isListingSwitching?: boolean;
};

/** What a host can do with a listing's fans, and to promote it. */
export function ProTab({
  data: { default: defaultTab, fans, marketing },
  listingId,
  initialTab,
  linkHandlingID,
  headerActions,
  listingSelector,
  isListingSwitching = false,
}: Props) {
  const begin = () => ({
    activeTab:
      initialTab ?? (defaultTab === ProDefaultTab.Pro ? ProTabActiveTab.Fans : ProTabActiveTab.Marketing),
    listingId,
    linkHandlingID,
  });
  const [view, setView] = useState(begin);
  // A renewal of the data leaves the host on the open tab.
  if (view.listingId !== listingId || view.linkHandlingID !== linkHandlingID) setView(begin);
  const { activeTab } = view;

  const { showPromoteBadge, dismissPromoteBadge } = useHostProTabBadges();
  const isPromoteSeen = useIsScreenFocused() && activeTab === ProTabActiveTab.Marketing;
  useEffect(() => {
    if (isPromoteSeen && showPromoteBadge) dismissPromoteBadge();
  }, [isPromoteSeen, showPromoteBadge, dismissPromoteBadge]);

  return (
    <>
      <ProTabHeader
        activeTab={activeTab}
        proTabLabel={fans?.name ?? proTabHeader.header.proTab}
        promoteTabLabel={marketing?.name ?? proTabHeader.header.promoteTab}
        showPromoteBadge={showPromoteBadge}
        onTabChange={(tab) => setView({ ...view, activeTab: tab })}
        headerActions={headerActions}
        listingSelector={listingSelector}
      />
      {isListingSwitching ? (
        <ProTabContentSkeleton />
      ) : activeTab === ProTabActiveTab.Fans ? (
        <FansTab key={listingId} fans={fans} listingId={listingId} />
      ) : (
        <MarketingTab key={listingId} marketing={marketing} listingId={listingId} />
      )}
    </>
  );
}
