/*
 * Hosts the phone change in a modal sheet and holds a ref to the navigator inside it, so that a
 * request to close can be answered with a step back.
 */
import { useNavigationContainerRef } from '@react-navigation/native';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { Content } from './Content';
import type { PhoneChangeRoutes } from './PhoneChangeRoutes';

/** Adds or replaces the user's number in two steps. Neither a drag nor a press beside it closes it. */
export function UpdateMobileNumberSheet({ sheetRef }: { sheetRef: Ref<SheetHandle> }) {
  const sheet = useSheetHandle(sheetRef);
  const steps = useNavigationContainerRef<PhoneChangeRoutes>();
  const paddingBottom = useSafeAreaInsets().bottom;

  // isReady is asked first, because the ref cannot navigate until its navigator has mounted. From
  // the code step this returns to the number; from the number, with nothing to go back to, it
  // dismisses the sheet.
  const stepBack = () => (steps.isReady() && steps.canGoBack() ? steps.goBack() : sheet.current?.dismiss());

  return (
    <CustomSheet
      sheetRef={sheet}
      isModal
      customContent
      customStyle={{ paddingBottom }}
      snapPoints={['95%']}
      handleComponent={null}
      enablePanDownToClose={false}
      backdropBehavior="none"
      accessibilityLabel="Update phone number"
      onRequestClose={stepBack}
    >
      <Content navigationRef={steps} />
    </CustomSheet>
  );
}
