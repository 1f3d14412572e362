import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';

/** Says in the middle of the screen, under a picture, why there is nothing to list, and what to do. */
export const EmptyListNotice = ({ children }: { children: ReactNode }) => (
  <View style={styles.notice}>
    <LagunexSvg icon="EmptyList" width={moderateScale(180)} height={moderateScale(148)} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    padding: presets[4],
  },
});
