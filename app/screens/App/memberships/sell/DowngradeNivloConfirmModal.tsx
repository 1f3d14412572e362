/*
 * Asks a guest to confirm a switch to the Nivlo pass, after saying that it covers fewer listings.
 * It holds no state: the parent decides through `isVisible` whether it shows, and each press is
 * only reported back. Neither button closes the modal by itself, so the parent has to hide it in
 * its own callbacks.
 */
import { colors, evenLines, MIN_TARGET, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { ScrollView, StyleSheet } from 'react-native';
import { Button, ModalView, StrokeGlyphIcon } from '@/components';

/**
 * Serves both as the visible heading and as the name that a screen reader gives the modal, so the
 * two can't drift apart.
 */
const TITLE = 'Are you sure?';

type Props = { isVisible: boolean; onClose(): void; onSwitchNivlo(): void; onSeeMoreNivlo(): void };

export function DowngradeNivloConfirmModal({ isVisible, onClose, onSwitchNivlo, onSeeMoreNivlo }: Props) {
  return (
    <ModalView isVisible={isVisible} accessibilityLabel={TITLE} duration={0} onBackdropPress={onClose}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <Touchable aria-label="Close" onPress={() => onClose()} style={styles.close}>
          <StrokeGlyphIcon name="x" size={24} color={colors['text-primary']} />
        </Touchable>
        <Typography role="heading" variant="title" size="md" weight="extrabold">
          {TITLE}
        </Typography>
        <Typography color="text-secondary" style={[styles.text, evenLines]}>
          The Nivlo pass will only work for listings in the new NIVLO category
        </Typography>
        <Button preset="fullWidthNivlo" text="Switch to Nivlo pass" onPress={() => onSwitchNivlo()} />
        <Button preset="fullWidthNivloInverse" text="See Nivlos near me" onPress={() => onSeeMoreNivlo()} />
      </ScrollView>
    </ModalView>
  );
}

/**
 * `flexGrow: 0` stops the scroll view from filling the height it is offered: the card is as tall
 * as its content, and scrolls only beyond 90%.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    width: '90%',
    maxWidth: 420,
    maxHeight: '90%',
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  // Large type takes more than a small phone has.
  content: { alignItems: 'center', gap: presets[3], padding: presets[4] },
  close: {
    alignSelf: 'flex-start',
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    margin: -10,
  },
  text: { textAlign: 'center' },
});
