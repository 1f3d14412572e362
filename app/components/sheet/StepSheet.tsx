import type { NavigationContainerRef } from '@react-navigation/native';
import { type ReactNode, type RefObject, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SheetNavigation } from './parts/SheetNavigation';
import type { SheetHandle } from './SheetHandle';
import { CustomSheet, type CustomSheetProps } from './snapping/CustomSheet';

type Props<Routes extends object> = Pick<
  CustomSheetProps,
  'accessibilityLabel' | 'snapPoints' | 'backdropBehavior' | 'enablePanDownToClose' | 'onChange' | 'onDismiss'
> & {
  sheetRef: RefObject<SheetHandle | null>;
  /** The step that tells what is done, from which there is no way back. */
  lastStep?: keyof Routes;
  /** The stack of the steps, with `sheetStackDefaults`. */
  children: ReactNode;
};

const TALL = ['95%'];

/**
 * A sheet with a stack of steps, tall by default. The back button goes back a step, and from the first one closes the
 * sheet.
 */
export function StepSheet<Routes extends object>({
  sheetRef,
  lastStep,
  snapPoints = TALL,
  children,
  ...rest
}: Props<Routes>) {
  const steps = useRef<NavigationContainerRef<Routes>>(null);

  function goBack() {
    const isDone = !!lastStep && steps.current?.getCurrentRoute()?.name === lastStep;
    if (!isDone && steps.current?.canGoBack()) steps.current.goBack();
    else sheetRef.current?.dismiss();
  }

  return (
    <CustomSheet
      {...rest}
      sheetRef={sheetRef}
      isModal
      customContent
      snapPoints={snapPoints}
      handleComponent={null}
      onRequestClose={goBack}
      customStyle={styles.flush}
    >
      <SheetNavigation navigationRef={steps}>{children}</SheetNavigation>
    </CustomSheet>
  );
}

// Each step keeps clear of the phone's edge by itself.
const styles = StyleSheet.create({ flush: { paddingBottom: 0 } });
