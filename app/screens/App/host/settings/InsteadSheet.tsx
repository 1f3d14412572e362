import { presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';

type Choice = { text: string; onPress(): void };

type Props = {
  sheetRef: Ref<SheetHandle>;
  title: string;
  text: string;
  /** The alternative. The caller dismisses the sheet. */
  instead: Choice;
  /** Goes on with what the host was about to do. */
  insist: Choice;
};

/** Offers an alternative to a host who is about to pause or unlist their listing. */
export function InsteadSheet({ sheetRef, title, text, instead, insist }: Props) {
  const sheet = useSheetHandle(sheetRef);

  return (
    <CustomSheet sheetRef={sheet} backdropPressBehavior="close" accessibilityLabel={title}>
      <ScreenLayout
        insideSheet
        leftIcon="Close"
        title={title}
        addHorizontalSpacing
        onBack={() => sheet.current?.dismiss()}
      >
        <View style={styles.body}>
          <Text preset="subheadline" color="secondary">
            {text}
          </Text>
          <Button preset="fullWidthBlue" {...instead} />
          <Button preset="linkInline2" {...insist} style={styles.insist} />
        </View>
      </ScreenLayout>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[3] },
  insist: { alignSelf: 'center' },
});
