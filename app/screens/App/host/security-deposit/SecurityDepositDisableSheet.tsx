/*
 * Asks a host to confirm turning the deposit off, saves that, and then shows in the same sheet
 * that it is done. One flag picks between question and confirmation, for the text as well as the
 * buttons. Confirming starts the save; its success sets the flag, and dismissing the sheet clears
 * it.
 */
import { colors, presets, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomSheet,
  horizontalSpacing,
  LagunexSvg,
  Loader,
  moderateScale,
  type SheetHandle,
} from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { DepositButton } from './DepositButton';
import { useSaveDeposit } from './useSaveDeposit';

/**
 * The id may be text or a number; the save takes it as text and the event as a number.
 */
type Props = { listingId: string | number; sheetRef: Ref<SheetHandle> };

/** Turns a listing's deposit off, once its host has confirmed it. */
export function SecurityDepositDisableSheet({ listingId, sheetRef }: Props) {
  // The sheet's own buttons dismiss it through this ref.
  const sheet = useSheetHandle(sheetRef);
  const [isDisabled, setIsDisabled] = useState(false);
  const dismiss = () => sheet.current?.dismiss();
  // The input names the listing and nothing else: no amount and no guest count go with it.
  const [disable, isSaving] = useSaveDeposit({
    input: { pool_id: String(listingId) },
    // The sheet stays open to confirm the change, and the host closes it with Done.
    onSaved: () => setIsDisabled(true),
  });

  function submit() {
    // A second press during the save would otherwise send the event and the request again.
    if (isSaving) return;
    // Sent ahead of the save, so it counts what hosts confirmed and not what was stored.
    SegmentService.client?.hostSubmittedSecurityDepositToggleOff({ listingId: Number(listingId) });
    disable();
  }

  // The loader lies inside the sheet and shows while the save runs, over the question that is
  // still there.
  return (
    <CustomSheet
      isModal
      enableDynamicResize
      canClose
      useScrollView
      overrideBounces={false}
      sheetRef={sheet}
      handleComponent={null}
      accessibilityLabel="Disable security deposit"
      // So that the sheet asks again next time.
      onDismiss={() => setIsDisabled(false)}
    >
      {isDisabled ? (
        <View style={styles.done}>
          <LagunexSvg icon="CheckOutlined" color={colors['accent-500']} width={CHECK} height={CHECK} />
          <Text role="heading" preset="title-3" weight="bold">
            Security deposit disabled
          </Text>
        </View>
      ) : (
        <View style={styles.question}>
          <Text role="heading" preset="title-3" weight="bold">
            Are you sure you want to disable security deposit?
          </Text>
          <Text color="secondary">
            By doing so, you will no longer collect security deposits on future bookings. Existing bookings
            with deposits will be preserved.
          </Text>
        </View>
      )}
      <View style={styles.footer}>
        {isDisabled ? (
          <DepositButton onPress={dismiss}>Done</DepositButton>
        ) : (
          <>
            <DepositButton onPress={submit}>Yes, toggle off</DepositButton>
            <DepositButton isQuiet onPress={dismiss}>
              No, keep security deposit
            </DepositButton>
          </>
        )}
      </View>
      <Loader transparent loading={isSaving} />
    </CustomSheet>
  );
}

/**
 * Declared below the component, which is fine because it is read when the sheet renders, after the
 * module has loaded.
 */
const CHECK = moderateScale(65);

/**
 * The footer's shadow has a negative offset, so it falls upwards onto the content above the
 * buttons.
 */
const styles = StyleSheet.create({
  question: {
    gap: presets[2],
    paddingBottom: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  done: { alignItems: 'center', gap: presets[3], paddingBottom: presets[6] },
  footer: {
    gap: presets[2],
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    boxShadow: `0 -4px 16px ${colors['blackAlpha-8']}`,
  },
});
