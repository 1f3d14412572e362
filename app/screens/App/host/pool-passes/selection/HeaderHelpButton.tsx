/*
 * Draws a button that is only an icon and hands its presses to the caller; the label gives screen
 * readers the name that the icon lacks.
 */
import { colors, MIN_TARGET, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';

export const HeaderHelpButton = ({ onPress }: { onPress(): void }) => (
  <Touchable aria-label="How passes work" onPress={onPress} style={styles.button}>
    <LagunexSvg icon="HelpCenter" width={24} height={24} color={colors['accent-500']} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
