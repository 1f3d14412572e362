import { StatusBar } from 'react-native';
import { AlertHost } from '@/components/AlertHost';
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary';
import { CustomToast } from '@/components/toast/CustomToast';
import { usePusherConnection } from '@/core/realtime/usePusherConnection';
import { ApplicationContainer } from './ApplicationContainer';
import { RootProviders } from './RootProviders';

export function App() {
  return (
    <ErrorBoundary>
      <RootProviders>
        <StatusBar barStyle="dark-content" />
        <ApplicationContainer />
        <CustomToast />
        <AlertHost />
        <PusherConnector />
      </RootProviders>
    </ErrorBoundary>
  );
}

function PusherConnector() {
  usePusherConnection();
  return null;
}
