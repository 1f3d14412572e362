import { Button, colors, presets, Touchable, Typography } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { isRewriteDisabled: boolean; onRewrite(): void };

/** Over the keyboard, in place of a step's footer. */
export function RewriteDoneRow({ isRewriteDisabled, onRewrite }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { paddingBottom: PADDING + bottom }]}>
      <Button
        size="sm"
        variant="secondary"
        buttonStyle="capsule"
        leftIcon="vexta-ai"
        iconColorOverride={isRewriteDisabled ? undefined : 'accent-500'}
        labelColor={isRewriteDisabled ? 'text-secondary' : undefined}
        disabled={isRewriteDisabled}
        onPress={onRewrite}
      >
        Rewrite
      </Button>
      <Touchable drawnHeight={24} onPress={Keyboard.dismiss}>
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
