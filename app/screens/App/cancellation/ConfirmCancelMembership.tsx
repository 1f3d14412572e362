/*
 * Shows a guest that their booking and the pass it began are cancelled, and how much they get
 * back. It only reports: the refund arrives as a finished number and nothing is cancelled from
 * here. The caller holds the ref to the sheet, and the button or a press on the backdrop closes
 * it.
 */
import { colors, presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, LagunexSvg, moderateScale, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { Localization } from '@/core/localization/Localization';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** What has been given back, in the listing's currency. */
  refund: number;
  countryCode: string;
};

/**
 * Serves as the heading and as the label for screen readers, so both stay the same.
 */
const TITLE = 'Your booking has been canceled';
const ICON = moderateScale(44);

/** Tells a guest that the pass which their booking began was cancelled with it. */
export function ConfirmCancelMembership({ sheetRef, refund, countryCode }: Props) {
  const sheet = useSheetHandle(sheetRef);
  // Added to the padding below the button, to keep it clear of the system's area at the bottom
  // edge.
  const { bottom } = useSafeAreaInsets();
  // The country decides how the amount is written, so it has to be that of the listing and not of
  // the guest. Cents are asked for even when they are zero.
  const amount = Localization(countryCode).formatCurrency(refund, { showZeroCents: true });

  return (
    <CustomSheet sheetRef={sheet} backdropPressBehavior="close" accessibilityLabel={TITLE}>
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <StepNotice
          icon={<LagunexSvg icon="CheckOutlined" width={ICON} height={ICON} color={colors['accent-500']} />}
          title={TITLE}
          titlePreset="headline"
        >
          <NoticeText>
            {`A total of ${amount} will be refunded to you. Your Pass has also been cancelled`}
          </NoticeText>
        </StepNotice>
        <Button
          preset="fullWidthPrimary"
          text="Okay"
          style={styles.button}
          onPress={() => sheet.current?.dismiss()}
        />
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: {
    gap: presets[3],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  button: { marginTop: presets[2] },
});
