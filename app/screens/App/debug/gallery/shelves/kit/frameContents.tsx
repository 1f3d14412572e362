/*
 * Gives the screen and sheet demos their common content: a box that crops a screen to its top, a
 * modal that shows a screen whole, and a form, a footer and a notice to fill them. WithOverlay
 * holds whether the modal is open and supplies the close callback, which travels through the
 * render function to the buttons inside.
 */
import { colors, presets, radius, Text, TextInput } from 'korvane';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalView } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { Answer, WithOverlay } from './sheetContents';

/**
 * Each row is a question and an example answer. The question also serves as the React key and the
 * field's accessible name, so no two may be alike.
 */
const QUESTIONS = [
  ['Parking', 'Two cars fit in the driveway'],
  ['Getting in', 'Use the side gate on Alder Lane'],
  ['Restroom', 'In the pool house, behind the grill'],
  ['Towels', 'Fresh ones wait by the loungers'],
  ['Music', 'Welcome until 9 pm'],
  ['Wi-Fi', 'The name is on the fridge'],
  ['Before leaving', 'Please close the umbrellas'],
] as const;

/** Shows the top of a screen, as high as its header. */
export function TopOfScreen({ children }: PropsWithChildren) {
  return <View style={styles.top}>{children}</View>;
}

/**
 * Takes a function as children because the content needs close for its own buttons. That function
 * runs on every render of the overlay, also while isVisible is false, so it must stay free of side
 * effects.
 */
export function WholeScreen({ label, children }: { label: string; children(close: () => void): ReactNode }) {
  return (
    <WithOverlay label={label}>
      {(isVisible, close) => (
        <ModalView
          isVisible={isVisible}
          onRequestClose={close}
          accessibilityLabel={label}
          style={styles.whole}
        >
          {children(close)}
        </ModalView>
      )}
    </WithOverlay>
  );
}

/**
 * Every question has a WithValue of its own, so typing in one field leaves the others alone and no
 * answers are gathered. The empty start lets the example show as placeholder.
 */
export function ArrivalForm() {
  return (
    <View style={styles.form}>
      {QUESTIONS.map(([question, example]) => (
        <View key={question} style={styles.question}>
          <Text weight="bold">{question}</Text>
          <WithValue initial="">
            {(answer, setAnswer) => (
              <TextInput
                aria-label={question}
                placeholder={example}
                value={answer}
                onChangeText={setAnswer}
              />
            )}
          </WithValue>
        </View>
      ))}
    </View>
  );
}

export function FooterBar({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <LinedFooter style={styles.footer}>
      <Answer label={label} onPress={onPress} />
    </LinedFooter>
  );
}

/**
 * The flex of 1 centres the words vertically only where the parent has height to spare.
 */
export function Notice({ color = 'secondary', children }: PropsWithChildren<{ color?: string }>) {
  return (
    <View style={styles.notice}>
      <Text preset="title-4" color={color} style={styles.centred}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
    backgroundColor: colors.white,
  },
  whole: { alignItems: 'stretch', backgroundColor: colors.white },
  form: { gap: presets[3], paddingTop: presets[2] },
  question: { gap: presets[1] },
  footer: { backgroundColor: colors.white },
  notice: { flex: 1, justifyContent: 'center', padding: presets[5] },
  centred: { textAlign: 'center' },
});
