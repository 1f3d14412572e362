import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, LagunexSvg, moderateScale, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { Localization } from '@/core/localization/Localization';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** What has been given back, in the listing's currency. */
  refund: number;
  countryCode: string;
};

/** Tells whose pass began with a booking that it ended with it. */
export function ConfirmCancelMembership({ sheetRef, refund, countryCode }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();
  const amount = Localization(countryCode).formatCurrency(refund, { showZeroCents: true });

  return (
    <CustomSheet
      sheetRef={sheet}
      backdropPressBehavior="close"
      accessibilityLabel="Your booking has been canceled"
    >
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <LagunexSvg
          icon="CheckOutlined"
          width={moderateScale(44)}
          height={moderateScale(44)}
          color={colors.blue}
        />
        <Text role="heading" preset="headline" weight="bold" style={styles.centred}>
          Your booking has been canceled
        </Text>
        <Text color="secondary" style={styles.centred}>
          {`A total of ${amount} will be refunded to you. Your Pass has also been cancelled`}
        </Text>
        <Button
          preset="fullWidthBlack"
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
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { textAlign: 'center' },
  button: { marginTop: presets[2] },
});
