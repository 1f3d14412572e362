import { type RefObject, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { CancelSteps, type CancelStepsHandle } from './CancelSteps';

type Props = { sheetRef: RefObject<SheetHandle | null>; membership: Premium };

/** The sheet in which a member pauses, switches or cancels. Each opening begins with the first step. */
export function LagunexPremiumCancel({ sheetRef, membership }: Props) {
  const steps = useRef<CancelStepsHandle>(null);
  const [isBusy, setIsBusy] = useState(false);

  const setHeight = (height: number) => sheetRef.current?.snapToPosition(height);

  return (
    <CustomSheet
      sheetRef={sheetRef}
      isModal
      customContent
      snapPoints={['90%']}
      handleComponent={null}
      accessibilityLabel="Cancel membership"
      // What is sent can't be taken back.
      backdropBehavior={isBusy ? 'none' : 'close'}
      enablePanDownToClose={!isBusy}
      onRequestClose={() => steps.current?.goBack()}
      customStyle={styles.flush}
    >
      <CancelSteps
        ref={steps}
        membership={membership}
        closeSheet={() => sheetRef.current?.dismiss()}
        setIsBusy={setIsBusy}
        setHeight={setHeight}
      />
    </CustomSheet>
  );
}

// The buttons under the steps keep clear of the phone's edge by themselves.
const styles = StyleSheet.create({ flush: { paddingBottom: 0 } });
