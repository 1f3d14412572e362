/*
 * Sets a control's label above its sublabel, with an optional icon beside them. Both text
 * components draw nothing for an empty text, so either one may be missing.
 */
import { Icon, type IconName, presets } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ControlLabel } from './ControlLabel';
import { ControlSublabel } from './ControlSublabel';

type Props = {
  control: { label?: string | null; sublabel?: string | null };
  /** Stands at the far end of the heading. */
  iconName?: IconName;
  style?: StyleProp<ViewStyle>;
};

/** What a setting asks, above the control that answers it. */
export function ControlHeading({ control: { label, sublabel }, iconName, style }: Props) {
  // With neither text there is no heading at all, so an icon is not shown alone and no bottom
  // margin is left behind.
  if (!label && !sublabel) return null;
  return (
    <View style={[styles.heading, style]}>
      <View style={styles.words}>
        <ControlLabel>{label}</ControlLabel>
        <ControlSublabel>{sublabel}</ControlSublabel>
      </View>
      {iconName && <Icon name={iconName} color="blackAlpha-full" />}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', gap: presets[3], marginBottom: presets[3] },
  words: { flex: 1, gap: 2 },
});
