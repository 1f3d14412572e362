import { colors, radius, Touchable } from 'korvane';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressWatchContext } from '@/domain/results/photos/PhotoPress';

/** A finger that begins to scroll should not dim the card, and one that presses should not wait. */
const PRESS_DELAY_MS = 60;

type Props = {
  width: number;
  /** All that the card shows. */
  label: string;
  onPress(): void;
  /** The photos take their own swipes, and presses through `PhotoPress`. */
  photos: ReactNode;
  /** The words below. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  wordsStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The frame of a listing's card. */
export function PhotoCard({ width, label, onPress, photos, children, style, wordsStyle, testID }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  const pressWatch = {
    onPressIn: () => setIsPressed(true),
    onPressOut: () => setIsPressed(false),
    unstable_pressDelay: PRESS_DELAY_MS,
  };

  return (
    <View testID={testID} style={[{ width }, style, isPressed && styles.pressed]}>
      <View style={styles.photos}>
        <PressWatchContext value={pressWatch}>{photos}</PressWatchContext>
      </View>
      <Touchable {...pressWatch} aria-label={label} onPress={onPress} pressedOpacity={1} style={wordsStyle}>
        {children}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  photos: { borderRadius: radius.lg, overflow: 'hidden', backgroundColor: colors['background-quaternary'] },
});
