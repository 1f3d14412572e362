import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SpinnerPage } from '@/components/loader/SpinnerPage';
import { ModalWindow } from '@/components/modal/ModalWindow';
import { backButton } from '@/platform/backButton';

type LoaderProps = {
  loading?: boolean;
  /** Leaves the screen visible under a veil. */
  transparent?: boolean;
  loadingText?: string;
  activityIndicatorColor?: string;
};

const swallowPress = () => true;

/** Blocks the whole app, the back button too, while a request runs. */
export function Loader({
  loading = false,
  transparent = false,
  loadingText,
  activityIndicatorColor,
}: LoaderProps) {
  // On the phone the window takes the back button itself; the browser's back passes it by.
  useLayoutEffect(() => (loading ? backButton.onPress(swallowPress) : undefined), [loading]);

  if (!loading) return null;

  return (
    <ModalWindow aria-label="Please wait" onRequestClose={swallowPress}>
      <SpinnerPage
        spinning
        transparent={transparent}
        caption={loadingText}
        color={activityIndicatorColor}
        style={StyleSheet.absoluteFill}
      />
    </ModalWindow>
  );
}
