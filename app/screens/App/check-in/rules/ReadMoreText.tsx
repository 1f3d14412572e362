/*
 * Shows a text up to a limit of lines and adds a link once the layout reports that something was
 * cut. The link itself expands nothing: it calls `onReadMore`, and the caller decides where the
 * rest is shown.
 */
import { Text, type TextProps, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { watchCutOff } from './cutOff';

type Props = Pick<TextProps, 'color'> & {
  children: string;
  maxLines?: number;
  onReadMore(): void;
};

/** The beginning of a text, with a link to the rest where there is one. */
export function ReadMoreText({ children, maxLines = 4, color = 'secondary', onReadMore }: Props) {
  // Known only after a layout, so the link is missing at first. Later layouts can take it away
  // again.
  const [isCutOff, setIsCutOff] = useState(false);

  return (
    <>
      <Text preset="subheadline" color={color} numberOfLines={maxLines} {...watchCutOff(setIsCutOff)}>
        {children}
      </Text>
      {isCutOff && (
        <Touchable role="link" drawnHeight={22} onPress={onReadMore} style={styles.link}>
          <Text preset="subheadline" weight="bold">
            Read more
          </Text>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
