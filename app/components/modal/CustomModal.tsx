/*
 * Draws an alert-like card inside `ModalView`: a scrolling title and text above a fixed row of
 * buttons. The owner holds the visibility. A press goes to `choose`, which asks the owner to close
 * and then runs the button's own action, while `ModalView` keeps the card mounted until its fade
 * has ended. The styles come from the local `presets`, so the library's export of the same name
 * has to come in under another one.
 */
import { colors, shadows, presets as spacing, Touchable } from 'korvane';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { fontSizes, fontWeights } from '@/components/theme/typography';
import { ModalView } from './ModalView';

/**
 * `text` is also the React key, so the buttons of one card need different texts. Without `onPress`
 * a button just closes the card.
 */
type CustomModalButton = { text: string; onPress?(): void };

type CustomModalProps = {
  isVisible?: boolean;
  /**
   * Also goes to `ModalView` for the backdrop, the back button and Escape. Without it those do
   * nothing, and a button runs just its `onPress`.
   */
  onClose?(): void;
  preset?: keyof typeof presets;
  /**
   * Names the window for a screen reader; when it is empty, `text` does.
   */
  title?: string;
  text?: string;
  buttons: readonly CustomModalButton[];
};

/** A card in the manner of an alert. Each button closes it, and then does its work. */
export function CustomModal({
  isVisible = false,
  onClose,
  preset = 'main',
  title = '',
  text = '',
  buttons,
}: CustomModalProps) {
  // A name unknown at run time, or null, falls back to `main`; the default parameter covers
  // undefined alone.
  const look = presets[preset] ?? presets.main;

  const choose = (button: CustomModalButton) => {
    // While the card fades out, a key can still reach the button that has the focus.
    if (!isVisible) return;
    // Closing comes first, so that state set by `onPress` has the last word: a button that shows
    // the same modal again is not overruled by `onClose`.
    onClose?.();
    button.onPress?.();
  };

  return (
    <ModalView isVisible={isVisible} accessibilityLabel={title || text} onBackdropPress={onClose}>
      <View style={look.innerContainer}>
        <ScrollView contentContainerStyle={look.paddingContainer}>
          {!!title && (
            <Text role="heading" style={look.title}>
              {title}
            </Text>
          )}
          {!!text && <Text style={look.text}>{text}</Text>}
        </ScrollView>
        {buttons.length > 0 && (
          <View style={look.buttonsContainer}>
            {buttons.map((button, index) => (
              <View
                key={button.text}
                style={[look.buttonContainer, index < buttons.length - 1 && look.rightBorder]}
              >
                <Touchable pressedOpacity={0.5} onPress={() => choose(button)} style={look.button}>
                  <Text style={look.buttonText}>{button.text}</Text>
                </Touchable>
              </View>
            ))}
          </View>
        )}
      </View>
    </ModalView>
  );
}

/**
 * Read at render time, so it can stand below the component. The card takes 85% of the width up to
 * 340: a window 390 wide gives 331.5, while one of 430 would give 365.5 and is held at 340.
 */
const presets = {
  main: StyleSheet.create({
    innerContainer: {
      width: '85%',
      maxWidth: 340,
      maxHeight: '85%',
      borderRadius: 12,
      backgroundColor: colors.white,
      boxShadow: shadows.floating,
    },
    paddingContainer: {
      gap: spacing[1],
      paddingHorizontal: horizontalSpacing.midLarge,
      paddingVertical: verticalSpacing.medium,
    },
    title: {
      fontSize: fontSizes.large,
      fontFamily: fontWeights.bold,
      textAlign: 'center',
      color: colors['text-primary'],
    },
    text: {
      fontSize: fontSizes.medium,
      fontFamily: fontWeights.regular,
      textAlign: 'center',
      color: colors['text-primary'],
    },
    buttonsContainer: { flexDirection: 'row' },
    buttonContainer: { flex: 1, borderTopWidth: 1, borderColor: colors['neutralLight-500'] },
    button: { width: '100%', minHeight: 44, flexGrow: 1, justifyContent: 'center', padding: 10 },
    buttonText: {
      fontSize: fontSizes.large,
      fontFamily: fontWeights.bold,
      textAlign: 'center',
      color: '#06c',
    },
    rightBorder: { borderRightWidth: 1 },
  }),
};
