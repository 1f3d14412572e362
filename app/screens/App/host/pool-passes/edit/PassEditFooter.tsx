/*
 * Draws the two buttons under the pass editor, with words and actions that follow the state of the
 * pass. It keeps no state of its own: the editor passes in the actions, and one `saving` flag
 * disables both buttons while any of them runs.
 */
import { Button, poolPassesDetails, poolPassesSelection, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { PassState } from '@/core/enums/passes';

type Props = {
  state: PassState;
  saving: boolean;
  /** Saves the pass and leaves its state alone. */
  onSave(): void;
  onLaunch(): void;
  onPause(): void;
};

export function PassEditFooter({ state, saving, onSave, onLaunch, onPause }: Props) {
  const save = { label: poolPassesDetails.mobileSaveExitCta, act: onSave };
  // Each pair is in the order of the screen, the secondary button and then the primary. Saving is
  // primary for a pass on sale, launching for a draft or a paused one, and both of those launch
  // through `onLaunch`.
  const [second, first] = {
    [PassState.ACTIVE]: [{ label: poolPassesDetails.pauseCta, act: onPause }, save],
    [PassState.DRAFT]: [save, { label: poolPassesDetails.launchCta, act: onLaunch }],
    [PassState.INACTIVE]: [save, { label: poolPassesSelection.unpausedCta, act: onLaunch }],
  }[state];

  // Only the primary button turns to "Saving...", even where the secondary one was pressed.
  return (
    <LinedFooter>
      <View style={styles.buttons}>
        {second && (
          <Button
            variant="secondary"
            size="xl"
            buttonStyle="capsule"
            disabled={saving}
            onPress={second.act}
            style={styles.button}
          >
            {second.label}
          </Button>
        )}
        {first && (
          <Button
            size="xl"
            buttonStyle="capsule"
            disabled={saving}
            aria-busy={saving}
            onPress={first.act}
            style={styles.button}
          >
            {saving ? 'Saving...' : first.label}
          </Button>
        )}
      </View>
    </LinedFooter>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: presets[2] },
});
