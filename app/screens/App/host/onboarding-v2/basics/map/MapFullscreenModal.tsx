/*
 * Shows its children in a modal that slides up, with a button at the bottom right to close it. The
 * caller owns the open state: both the button and the modal's own close request just call
 * `onClose`.
 */
import { IconButton, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomToast, ModalView } from '@/components';

type Props = { visible: boolean; onClose(): void; children: ReactNode };

export function MapFullscreenModal({ visible, onClose, children }: Props) {
  // The close button sits 80 above this inset, the same offset that `ArrivalMap` gives its zoom
  // buttons in the large map. Changing one alone would put them at different heights.
  const { bottom } = useSafeAreaInsets();

  return (
    <ModalView
      isVisible={visible}
      animation="slideUp"
      onRequestClose={onClose}
      accessibilityLabel="Map"
      style={styles.frame}
    >
      <View style={styles.frame}>{children}</View>
      <View style={[styles.close, { bottom: bottom + 80 }]}>
        <IconButton
          icon="arrows-out-cardinal"
          accessibilityLabel="Close the large map"
          variant="tertiary"
          size="lg"
          shadow
          hitSlop={15}
          onPress={onClose}
        />
      </View>
      {/* On Android, the app's own toasts would appear below this modal. */}
      <CustomToast />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'stretch', justifyContent: 'flex-start' },
  close: { position: 'absolute', right: presets[3] },
});
