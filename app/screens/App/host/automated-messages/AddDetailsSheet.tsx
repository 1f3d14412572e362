/*
 * A bottom sheet that offers a message's variables as pills, with a description above them and a
 * Continue button below. It holds no state: the parent opens and closes it through forwardRef, and
 * learns of each press through a callback. The pills scroll while the header and footer stay in
 * place. Pressing a pill doesn't close the sheet by itself; that is up to the parent's onSelect.
 */
import { Button, colors, Label, presets, Touchable, Typography } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { EditorSheetHeader } from '@/domain/listing-editors/EditorSheetHeader';

type Props = {
  title: string;
  description: string;
  /** A message's variables. */
  placeholders: readonly { key: string; displayName: string }[];
  /**
   * Gets the name that the pill shows, not the key, so the parent has to look the variable up
   * again by its displayName.
   */
  onSelect(displayName: string): void;
  onContinue(): void;
  onClose(): void;
  forwardRef: Ref<SheetHandle>;
};

/** The details of a booking that a message can name. */
export function AddDetailsSheet({
  title,
  description,
  placeholders,
  onSelect,
  onContinue,
  onClose,
  forwardRef,
}: Props) {
  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={['55%']}
      backdropBehavior="close"
      accessibilityLabel={title}
      style={styles.sheet}
    >
      <EditorSheetHeader title={title} onClose={onClose} />
      <ScrollBody style={styles.body} contentContainerStyle={styles.content}>
        <Typography color="text-secondary">{description}</Typography>
        <View style={styles.pills}>
          {placeholders.map(({ key, displayName }) => (
            <Touchable key={key} drawnHeight={PILL_HEIGHT} onPress={() => onSelect(displayName)}>
              <Label
                variant="secondary"
                size="xs"
                buttonStyle="capsule"
                backgroundColor="accent-100"
                labelColor="background-accent"
                typographyProps={{ size: 'base', weight: 'semibold' }}
                style={styles.pill}
              >
                {displayName}
              </Label>
            </Touchable>
          ))}
        </View>
      </ScrollBody>
      <View style={styles.footer}>
        <Button variant="primary" buttonStyle="capsule" size="lg" fullWidth onPress={() => onContinue()}>
          Continue
        </Button>
      </View>
    </BottomSheet>
  );
}

/**
 * Shared by the Touchable's drawnHeight and the pill's minHeight. Change it here only, so that the
 * touch target keeps matching what is drawn.
 */
const PILL_HEIGHT = 36;

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.white,
  },
  body: { flex: 1 },
  content: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[3],
  },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  pill: { minHeight: PILL_HEIGHT },
  footer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
});
