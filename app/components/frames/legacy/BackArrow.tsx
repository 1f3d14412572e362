import { colors, MIN_TARGET, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

type BackArrowProps = {
  onClick(): void;
  marginHorizontal?: number;
  /** The plain arrow is blue; "ArrowLeftBlack" is the other one in use. */
  icon?: IconName;
  /** For the arrow's box. */
  style?: StyleProp<ViewStyle>;
  /** For the pressable area around it. */
  buttonStyle?: StyleProp<ViewStyle>;
};

const ARROW_SIZE = 25;

/** The bare arrow of an older screen that draws its own top row. */
export function BackArrow({
  onClick,
  marginHorizontal = 10,
  icon = 'ArrowLeft',
  style,
  buttonStyle,
}: BackArrowProps) {
  return (
    <Touchable aria-label="Go back" onPress={() => onClick()} style={[styles.button, buttonStyle]}>
      <View style={[styles.box, { marginHorizontal }, style]}>
        <LagunexSvg icon={icon} width={ARROW_SIZE} height={ARROW_SIZE} color={colors['accent-500']} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', minWidth: MIN_TARGET, minHeight: MIN_TARGET },
  box: { width: 30, height: 30, marginTop: 10, alignItems: 'center', justifyContent: 'center' },
});
