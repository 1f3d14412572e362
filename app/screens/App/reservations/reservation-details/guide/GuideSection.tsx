/*
 * Stacks an optional heading, text and further content with even gaps, leaving out what is not
 * given.
 */
import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  heading?: string;
  text?: ReactNode;
  /** Ends the text, and leads on. */
  link?: { text: string; onPress(): void };
  /** Below the text. */
  children?: ReactNode;
};

/**
 * The link is nested in the text, so it runs on in the same line and wraps with it. A link without
 * a text is therefore not shown.
 */
export function GuideSection({ heading, text, link, children }: Props) {
  return (
    <View style={styles.section}>
      {!!heading && (
        <Text role="heading" preset="title-4">
          {heading}
        </Text>
      )}
      {!!text && (
        <Text color="secondary">
          {text}
          {link && (
            <Text role="link" weight="semibold" color="text-accent" onPress={link.onPress}>
              {link.text}
            </Text>
          )}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: presets[1] } });
