import { presets, type TextPreset } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CentredText } from './CentredText';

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
    <CentredText role="heading" preset={titlePreset} weight="bold">
      {title}
    </CentredText>
    {children}
  </View>
);

/** A paragraph of a `StepNotice`. */
export const NoticeText = ({ children }: { children: string }) => (
  <CentredText preset="subheadline" color="secondary">
    {children}
  </CentredText>
);

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
});
