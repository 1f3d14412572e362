/*
 * Draws a pressable line of accent text below a divider. What a press does is left to the caller,
 * and the label has to be a single string.
 */
import { presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { Divider } from '@/components';

export function AddressAction({ children, onPress }: { children: string; onPress(): void }) {
  return (
    <>
      <Divider />
      <Touchable onPress={onPress} style={styles.row}>
        <Text weight="semibold" color="text-accent">
          {children}
        </Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: presets[3] },
});
