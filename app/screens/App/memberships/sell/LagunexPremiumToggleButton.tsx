/*
 * Draws a two-way switch between the passes as a radio group, with a white pill gliding under the
 * chosen label. It keeps no choice of its own: a press reports the option through onSelected, and
 * the pill moves once the parent passes the new toggleOption back.
 */
import { colors, presets, shadows, Touchable, Typography } from 'korvane';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useGlide } from '@/components/controls/useGlide';
import type { PassOption } from './TouchpointScreen';

/**
 * The order here must match the glide below: the first option sits at offset 0 and the second one
 * pill width further right.
 */
const OPTIONS: PassOption[] = ['Nivlo', 'Premium'];
const GLIDE_MS = 250;
const EASING = Easing.out(Easing.circle);

type Props = { toggleOption: PassOption; onSelected(option: PassOption): void };

export function LagunexPremiumToggleButton({ toggleOption, onSelected }: Props) {
  const translateX = useGlide(toggleOption === 'Nivlo' ? 0 : PILL_WIDTH, GLIDE_MS, EASING);

  return (
    <View style={styles.column}>
      <Typography weight="bold" color="white">
        Select a Pass
      </Typography>
      <View role="radiogroup" aria-label="Select a Pass" style={styles.track}>
        <Animated.View style={[styles.pill, { transform: [{ translateX }] }]} />
        {OPTIONS.map((option) => {
          const isSelected = option === toggleOption;
          return (
            <Touchable
              key={option}
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelected(option)}
              style={styles.option}
            >
              <Typography
                // As large as the pill has room for.
                maxFontSizeMultiplier={1.5}
                weight={isSelected ? 'bold' : 'semibold'}
                color={isSelected ? 'dark-gray' : 'white'}
              >
                {option}
              </Typography>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const PILL_WIDTH = 122;
/**
 * The track is 2 * (122 + 3) = 250 wide; less 3 of padding on each side, that leaves 244, so each
 * option is 122 wide, just like the pill. Changing the number of options breaks this sum.
 */
const INSET = 3;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: presets[2] },
  track: {
    flexDirection: 'row',
    width: 2 * (PILL_WIDTH + INSET),
    height: 50,
    padding: INSET,
    borderRadius: 12,
    backgroundColor: '#0000001F',
  },
  pill: {
    position: 'absolute',
    top: INSET,
    left: INSET,
    bottom: INSET,
    width: PILL_WIDTH,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  option: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
