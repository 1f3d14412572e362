/*
 * Shows an info popup in a sheet that opens itself on mounting. However the sheet is closed, its
 * `onDismiss` leads to `leave`, which records the popup as seen and then tells the parent. The
 * button therefore just dismisses the sheet.
 */
import { InfoPopup } from 'korvane';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';

/** Greets a host who knew the former dashboard. */
export function LegacyHostDashboardSheet({ onDismiss }: QueuedSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const { setPopupValue } = useSeePopup();
  const sheet = useRef<SheetHandle>(null);
  // The sheet's ref is filled by the time effects run; during the render it would still be null.
  useEffect(() => sheet.current?.present(), []);

  function leave() {
    // If this fails, the greeting only comes once more.
    setPopupValue(PopupNames.ONBOARDING_V2_POPUP).catch(() => {});
    // Does not wait for the saving, so a slow or failed request holds up nothing that comes next.
    onDismiss();
  }

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel="Your new dashboard"
      onDismiss={leave}
    >
      <View style={{ paddingBottom: bottom }}>
        <InfoPopup onPress={() => sheet.current?.dismiss()} />
      </View>
    </CustomSheet>
  );
}
