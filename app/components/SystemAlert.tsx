/*
 * Draws one alert as a card in a transparent modal and passes on how it ends. A button closes the
 * alert and runs its own handler; the backdrop, the modal's close request and the back button all
 * go through `dismiss`. Either way `close` is called before the handler.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { useEffect } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { backButton } from '@/platform/backButton';
import type { AlertButton, ShownAlert } from '@/platform/systemAlert/types';
import { backdropShade } from './modal/backdropShade';

/** In a file of its own, as no start needs to run it. */
export function SystemAlert({ title, message, buttons, options, close }: ShownAlert & { close(): void }) {
  // An alert that is not cancelable stays as it is, and `onDismiss` is not called either.
  const dismiss = () => {
    if (!options.cancelable) return;
    close();
    options.onDismiss?.();
  };
  // Works whatever `cancelable` says, and does not count as a dismissal, so `onDismiss` stays
  // silent.
  const choose = (button: AlertButton) => {
    close();
    button.onPress?.();
  };

  // Without a dependency list this registers anew after each render, so the listener always sees
  // the current alert's options. What `onPress` returns goes to React as the clean-up.
  useEffect(() =>
    backButton.onPress(() => {
      dismiss();
      // Claims the press even when the alert must stay, so that the screen beneath does not go
      // back.
      return true;
    }),
  );

  // The backdrop is the card's sibling, not its parent, so a touch on the card does not bubble up
  // to it and dismiss the alert.
  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.screen}>
        <View style={styles.backdrop} onStartShouldSetResponder={() => true} onResponderRelease={dismiss} />
        <View accessible role="alertdialog" tabIndex={-1} aria-label={title || message} style={styles.card}>
          {!!title && (
            <Text role="heading" preset="title-3" weight="bold">
              {title}
            </Text>
          )}
          {!!message && <Text color={title ? 'secondary' : 'primary'}>{message}</Text>}
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Pressable
                key={button.text}
                role="button"
                onPress={() => choose(button)}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              >
                <Text preset="headline" weight="bold" color={BUTTON_COLORS[button.style ?? 'default']}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * A button without a style takes the default colour.
 */
const BUTTON_COLORS = { default: colors['accent-500'], cancel: 'secondary', destructive: colors['red-500'] };

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: presets[4] },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: backdropShade },
  card: {
    width: '100%',
    maxWidth: 340,
    gap: presets[2],
    padding: presets[4],
    paddingBottom: presets[3],
    borderRadius: radius.xl,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: presets[2],
    marginRight: -presets[2],
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
  pressed: { backgroundColor: colors['background-secondary'] },
});
