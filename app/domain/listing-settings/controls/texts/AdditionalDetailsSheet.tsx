import { IconButton, presets, Typography } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetTextBox } from '@/components/form/text/SheetTextBox';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SettingSheet } from '@/domain/listing-settings/controls/sheets/SettingSheet';
import { SettingSheetButton } from '@/domain/listing-settings/controls/sheets/SettingSheetButton';

const MAX_LENGTH = 2000;
/** From here on the host is told how much room is left. */
const NEARLY_FULL = 200;
/** With a few lines in the box, also under a title of two. */
const LEAST_HEIGHT = 380;

type ContentProps = {
  title: string;
  /** What the box begins with, each time the sheet is opened. */
  value: string;
  placeholder: string;
  /** Leaves without saving. */
  onClose(): void;
  /** The sheet stays until its owner dismisses it. */
  onContinue(text: string): void;
};

type AdditionalDetailsSheetProps = ContentProps & { forwardRef: Ref<SheetHandle> };

/** A text too long to be typed in a row of a form. Only its own buttons close it, so that no words are lost. */
export const AdditionalDetailsSheet = ({ forwardRef, ...content }: AdditionalDetailsSheetProps) => (
  <SettingSheet
    forwardRef={forwardRef}
    title={content.title}
    snapPoints={useSnapPoints(50, LEAST_HEIGHT)}
    backdropBehavior="none"
    enablePanDownToClose={false}
    enableContentPanningGesture={false}
    keyboardBehavior="interactive"
    keyboardBlurBehavior="restore"
    onRequestClose={content.onClose}
  >
    <Content {...content} />
  </SettingSheet>
);

function Content({ title, value, placeholder, onClose, onContinue }: ContentProps) {
  const [text, setText] = useState(value);
  const left = Math.max(0, MAX_LENGTH - text.length);

  return (
    <View style={styles.content}>
      <View style={styles.header}>
        <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.title}>
          {title}
        </Typography>
        <IconButton
          icon="x"
          size="xs"
          iconColor="text-secondary"
          accessibilityLabel="Close"
          onPress={onClose}
        />
      </View>
      <SheetTextBox
        label={title}
        maxLength={MAX_LENGTH}
        placeholder={placeholder}
        value={text}
        onChangeText={setText}
      />
      {left <= NEARLY_FULL && (
        <Typography size="sm" color="text-secondary" aria-live="polite">
          {`${left} characters remaining`}
        </Typography>
      )}
      <SettingSheetButton onPress={() => onContinue(text)}>Save</SettingSheetButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    gap: presets[3],
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
});
