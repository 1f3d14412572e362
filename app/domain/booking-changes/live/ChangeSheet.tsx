import { presets, Text, Touchable } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { joinLastWords } from '@/components/utils/text/joinLastWords';

type Props = {
  sheetRef: Ref<SheetHandle>;
  title: string;
  subtitle: string;
  onDismiss?(): void;
  /** Mounted anew each time the sheet opens. */
  children: ReactNode;
};

/** The frame of the sheets that change a stay on its day. */
export function ChangeSheet({ sheetRef, title, subtitle, onDismiss, children }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel={title}
      onDismiss={onDismiss}
    >
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <Touchable aria-label="Close" onPress={() => sheet.current?.dismiss()} style={styles.close}>
          <LagunexSvg icon="Cross" width={14} height={14} />
        </Touchable>
        <View style={styles.heading}>
          <Text role="heading" preset="headline" weight="bold">
            {title}
          </Text>
          <Text preset="subheadline" color="secondary">
            {joinLastWords(subtitle)}
          </Text>
        </View>
        {children}
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[2] },
  close: { alignSelf: 'flex-start', width: 44, height: 44, marginLeft: -15, padding: 15 },
  heading: { gap: presets[1] },
});
