/*
 * Lays a trash button over the top right corner of its parent and passes the presses that come
 * through `DoubleTapGuard` to `onPress`.
 */
import { IconButton, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DoubleTapGuard } from '@/components/controls/DoubleTapGuard';

/** Placed in the upper right corner of the video. */
export const DeleteVideoButton = ({ onPress }: { onPress(): void }) => (
  <View style={styles.corner}>
    <DoubleTapGuard>
      <IconButton
        icon="trash"
        variant="tertiary"
        shadow
        accessibilityLabel="Delete video"
        onPress={onPress}
      />
    </DoubleTapGuard>
  </View>
);

/**
 * Absolute offsets count from the parent's edges, so render this inside the view that frames the
 * video.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', top: presets[2], right: presets[2] } });
