import { Text, type TextProps } from 'korvane';

/** The words of a row that say what a press on it opens. */
export function RowLink(props: TextProps) {
  return <Text preset="subheadline" weight="medium" {...props} style={{ textDecorationLine: 'underline' }} />;
}
