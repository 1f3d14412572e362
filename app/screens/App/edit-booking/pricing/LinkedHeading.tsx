import { MIN_TARGET, presets, Text, Touchable, type TouchableProps } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type Props = Pick<TouchableProps, 'aria-label' | 'disabled' | 'onPress'> & {
  link: string;
  children: ReactNode;
};

/** A heading with a link beside it. A press anywhere on the line follows the link. */
export const LinkedHeading = ({ link, children, ...rest }: Props) => (
  <Touchable {...rest} style={styles.heading}>
    {children}
    <Text preset="subheadline" style={styles.link}>
      {link}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[3],
    minHeight: MIN_TARGET,
  },
  link: { textDecorationLine: 'underline' },
});
