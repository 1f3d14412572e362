import { Icon, Spacer } from 'korvane';
import { useState } from 'react';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { config } from '@/core/config';
import { sendNotification } from '@/core/notifications/sendNotification';
import { DebugRow } from './DebugRow';
import { DebugSection } from './DebugSection';
import { GhostLogin } from './GhostLogin';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LagunexDebug: undefined;
  }
}

export function LagunexDebug() {
  const [showsGhostLogin, setShowsGhostLogin] = useState(false);
  if (showsGhostLogin) return <GhostLogin onBack={() => setShowsGhostLogin(false)} />;

  return (
    <ScreenLayout title="Lagunex Debug" addHorizontalSpacing>
      <Spacer height={3} />
      <DebugSection>
        <DebugRow
          icon="key"
          label="Ghost login"
          mark={<Icon name="caret-right" width={16} color="secondary" />}
          onPress={() => setShowsGhostLogin(true)}
        />
        <DebugRow icon="chat" label="Test Message Notification (HIGH)" onPress={sendTestMessage} />
        <DebugRow icon="call-bell" label="Test Update Notification (DEFAULT)" onPress={sendTestUpdate} />
      </DebugSection>
    </ScreenLayout>
  );
}

const deeplink = `${config.URL_SCHEME}://notifications-screen`;

const sendTestMessage = () =>
  sendNotification({
    title: 'Test Message',
    body: 'This is a HIGH importance notification (heads-up banner)',
    deeplink,
    channel: 'guest-host-messaging',
  });

const sendTestUpdate = () =>
  sendNotification({
    title: 'Test Update',
    body: 'This is a DEFAULT importance notification (status bar only)',
    deeplink,
    channel: 'updates',
  });
