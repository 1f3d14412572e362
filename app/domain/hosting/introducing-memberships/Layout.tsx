import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseCorner } from '@/components/sheet/CloseCorner';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { MembershipScreen } from './membershipScreens';

type Props = { graphic: MembershipScreen['layoutGraphic']; onClose(): void; children: ReactNode };

/** A slide: words that scroll with the picture above them. */
export const Layout = ({ onClose, children }: Props) => (
  <View style={styles.page}>
    <ScrollView overScrollMode="never" showsVerticalScrollIndicator={false}>
      <View style={styles.content}>{children}</View>
    </ScrollView>
    <CloseCorner onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: {
    alignItems: 'center',
    gap: presets[4],
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
