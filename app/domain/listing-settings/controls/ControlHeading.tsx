/*
 * Shows a setting's label and sublabel in one block, or nothing when it has neither.
 */
import { presets } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ControlLabel } from '@/components/form/ControlLabel';
import { ControlSublabel } from '@/components/form/ControlSublabel';

type Props = {
  control: { label?: string | null; sublabel?: string | null };
  /**
   * Replaces the default style instead of adding to it, so the default gap and bottom margin go
   * too.
   */
  style?: StyleProp<ViewStyle>;
};

/** What a setting asks, above the control that answers it. */
export function ControlHeading({ control: { label, sublabel }, style = styles.above }: Props) {
  // Returning null keeps the bottom margin from leaving an empty strip above the control.
  if (!label && !sublabel) return null;
  return (
    <View style={style}>
      <ControlLabel>{label}</ControlLabel>
      <ControlSublabel>{sublabel}</ControlSublabel>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { gap: 2, marginBottom: presets[3] },
});
