/*
 * Offers No and Yes as two halves of one track, drawn from the `HALVES` table as a radio group.
 * Nothing is stored here: a press reports the half's `answer`, and `value` alone decides which
 * half is lit.
 */
import { colors, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { moderateScale, verticalScale } from '@/components/theme/scaling';

const HEIGHT = verticalScale(35);
/**
 * Shared by the track and the outer corners of the halves. The track does not clip its children,
 * so a lit half without these corners would show square ones over the rounded track.
 */
const CORNER = 10;

/**
 * The order is the order on screen, No on the left. `label` is never drawn: it is the React key
 * and the name a screen reader gives to a half that shows only an icon.
 */
const HALVES = [
  {
    answer: false,
    label: 'No',
    icon: 'toggleCloseDark',
    chosenIcon: 'toggleCloseLight',
    fill: { backgroundColor: colors['neutralLight-500'] },
    corners: { borderTopLeftRadius: CORNER, borderBottomLeftRadius: CORNER },
  },
  {
    answer: true,
    label: 'Yes',
    icon: 'toggleCheckDark',
    chosenIcon: 'toggleCheckLight',
    fill: { backgroundColor: colors['background-accent'] },
    corners: { borderTopRightRadius: CORNER, borderBottomRightRadius: CORNER },
  },
] as const;

type ToggleProps = {
  /** Without one, neither half is lit. */
  value?: boolean | null;
  /** Also called for the half that is chosen already. */
  onToggle?(value: boolean): void;
  style?: StyleProp<ViewStyle>;
  /** The question that it answers. */
  accessibilityLabel?: string;
  testID?: string;
};

/**
 * The strict comparison with `answer` matters: false lights No, whereas null and undefined match
 * neither half.
 */
export function Toggle({ value, onToggle, style, accessibilityLabel, testID }: ToggleProps) {
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} testID={testID} style={[styles.track, style]}>
      {HALVES.map(({ answer, label, icon, chosenIcon, fill, corners }) => (
        <Touchable
          key={label}
          role="radio"
          aria-label={label}
          aria-checked={value === answer}
          pressedOpacity={0.9}
          drawnHeight={HEIGHT}
          onPress={() => onToggle?.(answer)}
          style={[styles.half, corners, value === answer && fill]}
        >
          <Icon icon={value === answer ? chosenIcon : icon} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    width: moderateScale(90),
    height: HEIGHT,
    borderRadius: CORNER,
    backgroundColor: colors['background-quaternary'],
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
