import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';

export const ManageToDoPanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.panel}>
    <ScreenStatusBar barStyle="dark-content" />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // As high as the cards, so that what is below does not jump when there are none.
  panel: { minHeight: moderateScale(280), justifyContent: 'center' },
});
