import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SpinnerPage } from '@/components/loader/SpinnerPage';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';

type LoaderProps = {
  /** Only turns the spinner: the overlay covers the window for as long as it is placed. */
  loading?: boolean;
  transparent?: boolean;
};

/** Covers the window from inside a screen, without a window of its own. */
export const Loader = memo(function Loader({ loading = false, transparent = false }: LoaderProps) {
  const size = { width: useWindowDimensions().width, height: useScreenHeight() };
  return <SpinnerPage spinning={loading} transparent={transparent} style={[styles.overlay, size]} />;
});

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, zIndex: 9999 },
});
