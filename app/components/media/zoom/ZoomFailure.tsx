import { Button, colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { isVideo: boolean; onRetry(): void };

/** Lies over a page whose photo or video did not arrive. */
export function ZoomFailure({ isVideo, onRetry }: Props) {
  return (
    <View style={styles.layer}>
      <Text role="alert" color="white" weight="semibold">
        We couldn't load this {isVideo ? 'video' : 'photo'}.
      </Text>
      <Button buttonStyle="capsule" onPress={onRetry}>
        Try again
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    padding: presets[5],
    // A poster may be as white as the words.
    backgroundColor: `${colors['blackAlpha-full']}66`,
    pointerEvents: 'box-none',
  },
});
