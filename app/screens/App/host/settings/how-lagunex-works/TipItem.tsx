import { presets, Text } from 'korvane';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type Tip = {
  /** "{arena}" is replaced once, here and in each paragraph below. */
  title: string;
  /** One entry per paragraph. */
  description: readonly (string | (() => ReactNode))[];
};

export const TipItem = ({ title, description, arena = 'pool' }: Tip & { arena?: string }) => (
  <View style={styles.tip}>
    <Text role="heading" preset="title-3" weight="bold">
      {title.replace('{arena}', capitalize(arena))}
    </Text>
    {description.map((entry, index) =>
      typeof entry === 'string' ? (
        <TipText key={entry}>{entry.replace('{arena}', arena)}</TipText>
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the paragraphs of a tip keep their places
        <Fragment key={index}>{entry()}</Fragment>
      ),
    )}
  </View>
);

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

export const TipText = ({ children }: { children: ReactNode }) => (
  <Text preset="subheadline" weight="semibold" color="secondary">
    {children}
  </Text>
);

const styles = StyleSheet.create({ tip: { gap: presets[2] } });
