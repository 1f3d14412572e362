import { Text, type TextProps } from 'korvane';
import { StyleSheet } from 'react-native';
import { color } from '@/components';

/** A link within a sentence. */
export function PageLink(props: Pick<TextProps, 'children' | 'preset' | 'onPress'>) {
  return <Text role="link" weight="bold" {...props} style={styles.link} />;
}

const styles = StyleSheet.create({
  // Within a line, padding moves nothing: in a browser it widens the target.
  link: {
    lineHeight: 18,
    paddingTop: 14,
    paddingBottom: 14,
    color: color.primary,
    textDecorationLine: 'underline',
  },
});
