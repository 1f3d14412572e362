/*
 * Draws a row with a capsule button that carries the given label and an underlined Done opposite
 * it; both just call back, so the parent decides what a press does.
 */
import { Button, colors, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { label: string; onAddDetails(): void; onDone(): void };

/** Over the keyboard, in place of the footer. */
export function WritingBar({ label, onAddDetails, onDone }: Props) {
  // The inset is added to the padding: a device that reports 34 gets 12 + 34 = 46 below the
  // buttons, one without an inset keeps 12.
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { paddingBottom: PADDING + bottom }]}>
      <Button size="sm" variant="secondary" buttonStyle="capsule" leftIcon="plus" onPress={onAddDetails}>
        {label}
      </Button>
      <Touchable drawnHeight={24} onPress={onDone}>
        <Typography underline weight="semibold">
          Done
        </Typography>
      </Touchable>
    </View>
  );
}

const PADDING = 12;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: presets[3],
    paddingTop: PADDING,
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
});
