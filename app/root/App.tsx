import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { AlertHost } from '@/components/AlertHost';
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary';
import { CustomToast } from '@/components/toast/CustomToast';
import { usePusherConnection } from '@/core/realtime/usePusherConnection';
import { ApplicationContainer } from './ApplicationContainer';
import { blurOnKeyboardHide } from './blurOnKeyboardHide';
import { keepOpeningLink } from './openingLink';
import { RootProviders } from './RootProviders';

export function App() {
  // Not once a process: a link can start a new activity in one that lives on.
  useEffect(keepOpeningLink, []);
  useEffect(blurOnKeyboardHide, []);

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
