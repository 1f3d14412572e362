import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import { CentredText } from '@/components/text/CentredText';
import { moderateScale } from '@/components/theme/scaling';

const DUCK_SIZE = moderateScale(96);

type Props = {
  title: string;
  message: string;
  /** A way on, under the words. */
  children?: ReactNode;
};

/** The duck breaking bad news, in the middle of the free space. */
export function DuckNotice({ title, message, children }: Props) {
  return (
    <View style={styles.notice}>
      <Duck aria-hidden width={DUCK_SIZE} height={DUCK_SIZE} style={styles.duck} />
      <CentredText role="heading" preset="title-2" weight="bold" style={styles.text}>
        {title}
      </CentredText>
      <CentredText color="secondary" style={styles.text}>
        {message}
      </CentredText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[2] },
  duck: { marginBottom: presets[2] },
  text: { maxWidth: 320 },
});
