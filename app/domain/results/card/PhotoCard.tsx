import { radius, Touchable } from 'korvane';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/components/theme/palette';

/** A finger that begins to scroll should not dim the card. */
const PRESS_DELAY_MS = 100;

type Props = {
  width: number;
  /** All that the card shows. */
  label: string;
  onPress(): void;
  /** They take their own presses and swipes. */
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

  return (
    <View testID={testID} style={[{ width }, style, isPressed && styles.pressed]}>
      <View style={styles.photos}>{photos}</View>
      <Touchable
        aria-label={label}
        onPress={onPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        unstable_pressDelay={PRESS_DELAY_MS}
        pressedOpacity={1}
        style={wordsStyle}
      >
        {children}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  photos: { borderRadius: radius.lg, overflow: 'hidden', backgroundColor: palette.grayLighter },
});
