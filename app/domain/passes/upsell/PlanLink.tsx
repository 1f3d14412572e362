/*
 * Draws the plan and an underlined link as one touchable line, so a press on either text calls
 * onPress.
 */
import { presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

type Props = { plan: string; link: string; linkColor?: 'secondary' | 'blue'; onPress(): void };

/** A pass's hours in a line, and the way to more about them. */
export const PlanLink = ({ plan, link, linkColor = 'secondary', onPress }: Props) => (
  <Touchable drawnHeight={20} onPress={onPress} style={styles.line}>
    <Text preset="subheadline" color="secondary">
      {plan}
    </Text>
    <Text preset="subheadline" color={linkColor} style={styles.link}>
      {link}
    </Text>
  </Touchable>
);

/**
 * When both don't fit side by side, the link wraps below the plan, and columnGap adds no space
 * between the lines.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[2] },
  link: { textDecorationLine: 'underline' },
});
