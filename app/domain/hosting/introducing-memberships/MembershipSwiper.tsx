import { type Ref, useRef } from 'react';
import { HostPressedNextPassOnboardingHostPassOnboardingPageName as PageName } from '@/core/analytics/plan/enums';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { trackHostOnNext, trackHostOnStartSelling } from '@/domain/passes/tracking/passEvents';
import { MembershipScreenConfig } from './MembershipScreenConfig';
import { ScreenSwiper, type ScreenSwiperHandle, type SwiperSlide } from './ScreenSwiper';
import { useListingToSell } from './useListingToSell';

export type MembershipSwiperProps = {
  /** By default the only listing that the host has finished. */
  listingId?: number;
  /** Greets those who have sold memberships before these became passes. */
  hostHavePasses?: boolean;
  /** Takes the place of closing the sheet and opening the passes of the listing. */
  incomingOnComplete?(): void;
  slidesRef: Ref<ScreenSwiperHandle>;
  onClose(): void;
};

export function MembershipSwiper({
  listingId: given,
  hostHavePasses = false,
  incomingOnComplete,
  slidesRef,
  onClose,
}: MembershipSwiperProps) {
  const { listingId, hasPasses, isLoading } = useListingToSell(given);
  const isDone = useRef(false);

  function openPasses() {
    onClose();
    if (!listingId) RootNavigation.navigate('HostView', { screen: 'ProfileTab' });
    else if (hasPasses) RootNavigation.navigate('MembershipManagement', { listingID: listingId });
    else RootNavigation.navigate('MembershipSetup', { listingID: listingId });
  }

  /** Once: the sheet takes a moment to leave. */
  function complete() {
    if (isDone.current) return;
    isDone.current = true;
    trackHostOnStartSelling();
    (incomingOnComplete ?? openPasses)();
  }

  const slides: SwiperSlide[] = [
    {
      id: 1,
      component: (
        <MembershipScreenConfig
          screenType={hostHavePasses ? 'MembershipsAreHere_WithPasses' : 'MembershipsAreHere'}
          onClose={onClose}
        />
      ),
      actionLabel: 'Continue',
      extraAction: () => trackHostOnNext(PageName.PassType),
    },
    {
      id: 2,
      component: <MembershipScreenConfig screenType="ChooseMembership" onClose={onClose} />,
      actionLabel: 'Continue',
      extraAction: () => trackHostOnNext(PageName.Details),
    },
    {
      id: 3,
      component: <MembershipScreenConfig screenType="StartSelling" onClose={onClose} />,
      actionLabel: 'Create a Pass',
      actionDisabled: isLoading,
      action: complete,
    },
  ];

  return <ScreenSwiper ref={slidesRef} screens={slides} />;
}
