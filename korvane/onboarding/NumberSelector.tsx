import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../controls/button/Button';
import { NumberSelectorInput, type NumberSelectorInputProps } from '../controls/fields/NumberSelectorInput';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';

type NumberSelectorProps = Omit<NumberSelectorInputProps, 'style'> & {
  label?: string;
  icon?: IconName;
  /** Without it there is no button. The number itself comes through `onChange`. */
  onSave?(): void;
  saveButtonText?: string;
  /** Of the label and the stepper. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A number with its question above and, where it is asked in a sheet, a button to save it. */
export const NumberSelector = memo(function NumberSelector({
  label,
  icon,
  onSave,
  saveButtonText = 'Save',
  style,
  containerStyle,
  ...rest
}: NumberSelectorProps) {
  return (
    <View style={[styles.container, containerStyle]}>
      {icon && <Icon name={icon} width={44} color="blackAlpha-90" />}
      <View style={[styles.choice, style]}>
        {!!label && (
          <Typography variant="title" size="sm" weight="bold" letterSpacing={-0.2} style={styles.centred}>
            {label}
          </Typography>
        )}
        <NumberSelectorInput accessibilityLabel={label} {...rest} />
      </View>
      {onSave && (
        <Button variant="primary" buttonStyle="capsule" size="sm" fullWidth onPress={() => onSave()}>
          {saveButtonText}
        </Button>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center', gap: presets[4] },
  choice: { alignItems: 'center', gap: presets[2] },
  centred: { textAlign: 'center' },
});
