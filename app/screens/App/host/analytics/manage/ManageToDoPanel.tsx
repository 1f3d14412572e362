import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, moderateScale } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';

type Props = { isLoading?: boolean; children?: ReactNode };

export function ManageToDoPanel({ isLoading = false, children }: Props) {
  return (
    <View style={styles.panel}>
      <ScreenStatusBar barStyle="dark-content" />
      {isLoading ? <DotsLoader style={styles.loader} /> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the cards, so that what is below does not jump when they come.
  panel: { minHeight: moderateScale(280), justifyContent: 'center' },
  loader: { alignSelf: 'center' },
});
