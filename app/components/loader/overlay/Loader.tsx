import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { SpinnerPage } from '@/components/loader/SpinnerPage';
import { windowHeight, windowWidth } from '@/components/theme/scaling';

export type LoaderProps = {
  /** Only turns the spinner: the overlay covers the window for as long as it is placed. */
  loading?: boolean;
  transparent?: boolean;
};

/** Covers the window from inside a screen, without a window of its own. */
export const Loader = memo(function Loader({ loading = false, transparent = false }: LoaderProps) {
  return <SpinnerPage spinning={loading} transparent={transparent} style={styles.overlay} />;
});

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, zIndex: 9999, width: windowWidth, height: windowHeight },
});
