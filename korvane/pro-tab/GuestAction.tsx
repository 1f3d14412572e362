import { StyleSheet } from 'react-native';
import { Button } from '../controls/button/Button';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';

type Props = {
  icon: IconName;
  iconSize?: number;
  /** Pale, beside the one that matters most. */
  quiet?: boolean;
  fullWidth?: boolean;
  isBusy?: boolean;
  onPress?(): void;
  children: string;
};

export function GuestAction({
  icon,
  iconSize = 16,
  quiet = false,
  fullWidth,
  isBusy,
  onPress,
  children,
}: Props) {
  return (
    <Button
      size="md"
      variant="secondary"
      backgroundColor={quiet ? 'accent-100' : 'background-accent'}
      labelColor={quiet ? 'text-accent' : 'text-on-inverse-primary'}
      typographyProps={{ size: 'sm', fontSize: 'font/size/sm', lineHeight: 'font/leading/5' }}
      leftIcon={icon}
      iconSizeOverride={iconSize}
      iconGapOverride={presets[1]}
      fullWidth={fullWidth}
      isBusy={isBusy}
      onPress={() => onPress?.()}
      style={styles.button}
    >
      {children}
    </Button>
  );
}

const styles = StyleSheet.create({
  // Two fit side by side on a phone of 360 points, and are equally wide where one goes below the other.
  button: { flexGrow: 1, paddingHorizontal: 12 },
});
