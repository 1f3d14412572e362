import { colors, presets } from 'korvane';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, DotsLoader, DoubleTapGuard, type SheetHandle } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { GrabBar } from './GrabBar';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  accessibilityLabel: string;
  hasGrip?: boolean;
  /** Covers the content with a loader, and keeps the sheet open. */
  isPaying?: boolean;
  onDismiss?(): void;
  children: ReactNode;
};

/** The frame of a purchase's steps: as high as its content, which scrolls on a small phone. */
export function PurchaseSheet({
  sheetRef,
  accessibilityLabel,
  hasGrip,
  isPaying = false,
  onDismiss,
  children,
}: Props) {
  return (
    <CustomSheet
      sheetRef={sheetRef}
      isModal
      accessibilityLabel={accessibilityLabel}
      enableDynamicResize
      useScrollView
      handleComponent={null}
      hideSpacing
      // Whoever left now would not learn how it ended.
      enablePanDownToClose={!isPaying}
      backdropBehavior={isPaying ? 'none' : 'close'}
      onDismiss={onDismiss}
    >
      <DoubleTapGuard>
        <View {...outOfReach(isPaying)} style={styles.content}>
          {hasGrip && (
            <View style={styles.grip}>
              <GrabBar />
            </View>
          )}
          {children}
        </View>
      </DoubleTapGuard>
      {isPaying && (
        <View style={styles.veil}>
          <DotsLoader />
        </View>
      )}
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingHorizontal: presets[4], paddingBottom: presets[4] },
  grip: { marginTop: 10 },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['background-primary'],
  },
});
