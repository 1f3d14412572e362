import { colors, presets, radius, shadows, Text } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { ModalView } from '@/components/modal/ModalView';

type Props = {
  isVisible: boolean;
  /** Which reservations are in the way. */
  text: string | undefined;
  onApply(): void;
  /** Without it, there is no single reservation to show. */
  onView?: () => void;
  onClose(): void;
};

const TITLE = 'Scheduling Conflict';

/** Blocked hours cancel no reservation, so the host says whether they still want them. */
export function ConflictDialog({ isVisible, text, onApply, onView, onClose }: Props) {
  // While the card fades out, a key can still reach the button that has the focus.
  const whileOpen = (act: () => void) => () => isVisible && act();

  return (
    <ModalView isVisible={isVisible} accessibilityLabel={TITLE} onRequestClose={onClose}>
      <View style={styles.card}>
        <StrokeGlyphIcon
          name="x"
          size={22}
          aria-label="Close"
          onPress={whileOpen(onClose)}
          style={styles.close}
        />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.words}>
          <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
            {TITLE}
          </Text>
          {!!text && (
            <Text color="secondary" style={styles.centred}>
              {text}
            </Text>
          )}
        </ScrollView>
        <Button preset="fullWidthBlue" text="Apply Block" onPress={whileOpen(onApply)} />
        {onView && (
          <Button preset="fullWidthInverseBlack" text="View Reservation" onPress={whileOpen(onView)} />
        )}
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 440,
    maxHeight: '90%',
    gap: 12,
    padding: presets[4],
    borderRadius: radius.xl,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  close: { alignSelf: 'flex-end' },
  scroll: { flexGrow: 0 },
  words: { gap: presets[2], paddingBottom: presets[3] },
  centred: { textAlign: 'center' },
});
