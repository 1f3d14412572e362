import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';
import { HostingGuideIntroBottomSheet } from '@/domain/hosting/guide/HostingGuideIntroBottomSheet';
import { LegacyHostDashboardSheet } from './LegacyHostDashboardSheet';

type Greeting = 'dashboard' | 'guide' | 'notification';

type Props = {
  isGuideDue: boolean;
  /** The guide is being offered, and is not due any more. */
  onGuideOffered(): void;
  onReadGuide(): void;
  /** Opens what the server wants to be seen. Absent while there is no such thing. */
  runAutoNotification?: () => void;
};

/** What comes over the hub by itself: one after another, and never over another tab. */
export function HubGreetings({ isGuideDue, onGuideOffered, onReadGuide, runAutoNotification }: Props) {
  const isInFront = useIsInFront();
  const isDashboardNew = useUserStore((state) => !state.userSeenPopup(PopupNames.ONBOARDING_V2_POPUP));
  const [current, setCurrent] = useState<Greeting>();
  const [past, setPast] = useState<readonly Greeting[]>([]);

  const isDue = {
    dashboard: isDashboardNew && !past.includes('dashboard'),
    guide: isGuideDue,
    notification: !!runAutoNotification && !past.includes('notification'),
  };
  const next = (['dashboard', 'guide', 'notification'] as const).find((greeting) => isDue[greeting]);
  if (!current && next && isInFront) setCurrent(next);

  const finish = (greeting: Greeting) => {
    setPast((greetings) => [...greetings, greeting]);
    setCurrent(undefined);
  };
  const begin = useEffectEvent(() => {
    if (current === 'guide') onGuideOffered();
    if (current !== 'notification') return;
    runAutoNotification?.();
    finish('notification');
  });
  useEffect(() => {
    if (current) begin();
  }, [current]);

  if (current === 'dashboard') return <LegacyHostDashboardSheet onDismiss={() => finish('dashboard')} />;
  if (current !== 'guide') return null;
  return <HostingGuideIntroBottomSheet onReadGuide={onReadGuide} onDismiss={() => finish('guide')} />;
}
