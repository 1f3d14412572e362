import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';

type Props = {
  title: string;
  onConfirm(): void;
  onCancel(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What a `PickerModal` shows: something to choose from, over two buttons. */
export function PickerCard({ title, onConfirm, onCancel, style, children }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    // On the phone a modal is a window of its own, which the app's gesture root does not reach.
    <GestureHandlerRootView style={[styles.card, style, { paddingBottom: bottom + presets[4] }]}>
      <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
        {title}
      </Text>
      {children}
      <View style={styles.buttons}>
        <Button preset="halfWidthInverse" text="Cancel" onPress={() => onCancel()} />
        <Button preset="halfWidthPrimary" text="Confirm" onPress={() => onConfirm()} />
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    paddingTop: presets[4],
    paddingHorizontal: presets[4],
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
