/*
 * Asks whether a pass should really be paused, with its hero, a title, an explanation and two
 * buttons. It neither pauses anything nor closes the sheet: both answers go to the callbacks, and
 * the owner acts on them. The pass name is put into the copy in two forms, as given in the title
 * and in lower case in the description.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { interpolate } from '../copy/interpolate';
import { poolPassesPauseModal as copy } from '../copy/pool-passes/poolPassesPauseModal';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { PassHero } from './PassHero';
import type { PassSelectionCardType } from './PassSelectionCardType';

export type PausePoolPassConfirmProps = {
  passName: string;
  type: PassSelectionCardType;
  onNevermind: () => void;
  onPause: () => void;
};

/** The content of a sheet, which gives it its margins. */
export function PausePoolPassConfirm({ passName, type, onNevermind, onPause }: PausePoolPassConfirmProps) {
  // The hero is drawn as launched whatever the type. The keys handed to `interpolate` are the
  // placeholder names of the copy, so a rename has to happen in both places. Each callback is
  // wrapped to keep the press event from reaching it, in line with its type without parameters.
  return (
    <View style={styles.column}>
      <PassHero type={type} launched />

      <View style={styles.texts}>
        <Typography role="heading" variant="title" size="md" weight="bold" style={styles.centred}>
          {interpolate(copy.title, { passName })}
        </Typography>
        <Typography weight="medium" color="text-secondary" style={styles.centred}>
          {interpolate(copy.description, { lowerCasePassName: passName.toLowerCase() })}
        </Typography>
      </View>

      <View style={styles.buttons}>
        <Touchable
          accessibilityLabel={copy.nevermindCta}
          pressedOpacity={0.9}
          onPress={() => onNevermind()}
          style={[styles.button, styles.filled]}
        >
          <Typography weight="bold" color="text-on-inverse-primary">
            {copy.nevermindCta}
          </Typography>
        </Touchable>
        <Touchable
          accessibilityLabel={copy.cta}
          pressedOpacity={0.85}
          onPress={() => onPause()}
          style={[styles.button, styles.outlined]}
        >
          <Typography weight="bold" color="text-secondary">
            {copy.cta}
          </Typography>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Centring keeps the buttons from stretching to the sheet's width: they are as wide as their label
 * needs, but at least 200 points.
 */
const styles = StyleSheet.create({
  column: { gap: 28 },
  texts: { gap: 12 },
  centred: { textAlign: 'center' },
  buttons: { alignItems: 'center', gap: presets[2] },
  button: {
    minWidth: 200,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
  filled: { backgroundColor: colors['background-btn-primary'] },
  outlined: { borderWidth: 1, borderColor: colors['border-primary'] },
});
