/*
 * Centres an icon, a heading and further content in the room a step leaves free; NoticeText is the
 * matching paragraph. Both run their words through joinLastWords, which is why the title and the
 * paragraph are typed as plain strings rather than nodes.
 */
import { presets, Text, type TextPreset } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { joinLastWords } from '@/components/utils/text/joinLastWords';

type Props = {
  icon?: ReactNode;
  title: string;
  titlePreset?: TextPreset;
  /** Below the title. */
  children?: ReactNode;
};

/** A step that has one thing to say, in its middle. */
export const StepNotice = ({ icon, title, titlePreset = 'title-3', children }: Props) => (
  <View style={styles.notice}>
    {icon}
    <Text role="heading" preset={titlePreset} weight="bold" style={styles.words}>
      {joinLastWords(title)}
    </Text>
    {children}
  </View>
);

/** A paragraph of it. */
export const NoticeText = ({ children }: { children: string }) => (
  <Text preset="subheadline" color="secondary" style={styles.words}>
    {joinLastWords(children)}
  </Text>
);

/**
 * flexGrow lets the notice fill a taller parent, which gives justifyContent room to centre in.
 */
const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
  words: { textAlign: 'center' },
});
