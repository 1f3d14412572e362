import { StyleSheet } from 'react-native';
import { Button } from '../controls/button/Button';
import { isIconName } from '../icons/iconNames';

export type NotificationCtaButtonProps = {
  text: string;
  /** Left out where there is no icon of that name. */
  icon?: string;
  /** Off for a button as wide as its label. */
  full?: boolean;
  onPress?(): void;
};

export function NotificationCtaButton({ text, icon, full = true, onPress }: NotificationCtaButtonProps) {
  return (
    <Button
      size="sm"
      buttonStyle="capsule"
      fullWidth={full}
      leftIcon={isIconName(icon) ? icon : undefined}
      onPress={() => onPress?.()}
      style={!full && styles.fitted}
    >
      {text}
    </Button>
  );
}

const styles = StyleSheet.create({ fitted: { alignSelf: 'flex-start' } });
