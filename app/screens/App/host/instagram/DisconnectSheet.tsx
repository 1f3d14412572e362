/*
 * Asks the host to confirm before their Instagram account is disconnected. The sheet holds no
 * state of its own: the parent opens it through sheetRef, does the work in onDisconnect and
 * reports progress through isDisconnecting. Cancel dismisses the sheet from within, while a press
 * on the red button only calls onDisconnect, so closing afterwards is up to the parent.
 */
import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, Button, DoubleTapGuard, horizontalSpacing, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';

type Props = { sheetRef: Ref<SheetHandle>; isDisconnecting: boolean; onDisconnect(): void };

export function DisconnectSheet({ sheetRef, isDisconnecting, onDisconnect }: Props) {
  // One handle serves both sides: it is made from the parent's ref, and the Cancel button uses it
  // too.
  const sheet = useSheetHandle(sheetRef);

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={useSnapPoints(45, 340)}
      fixFontScaling
      dismissPreset="leftX"
      accessibilityLabel="Disconnect Instagram"
    >
      <View style={styles.content}>
        <Text role="heading" preset="title-4" weight="bold" style={styles.centred}>
          Disconnect Instagram
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          Are you sure you want to disconnect your Instagram account? All Instagram photos will be removed
          from your listing page.
        </Text>
        <View style={styles.buttons}>
          <DoubleTapGuard>
            <Button
              preset="fullWidthRed"
              text={isDisconnecting ? 'Disconnecting...' : 'Disconnect'}
              aria-busy={isDisconnecting}
              onPress={onDisconnect}
            />
          </DoubleTapGuard>
          <Button
            preset="fullWidthGhost"
            text="Cancel"
            textStyle={styles.wayOut}
            onPress={() => sheet.current?.dismiss()}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The content fills the sheet and the button group takes the height left over, aligned to its end,
 * which keeps the buttons at the bottom however short the text is.
 */
const styles = StyleSheet.create({
  content: { flex: 1, gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  wayOut: { color: colors['text-secondary'] },
  centred: { textAlign: 'center' },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: presets[1], paddingBottom: presets[3] },
});
