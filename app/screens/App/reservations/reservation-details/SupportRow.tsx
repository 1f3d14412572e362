import { colors, Icon, MIN_TARGET, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Popover, type PopoverHandle, verticalSpacing } from '@/components';

type Props = {
  text: string;
  onPress(): void;
  withBorder?: boolean;
  withIcon?: boolean;
  /** Why the row is of no use now. A press shows it. */
  disabledTooltip?: string;
};

const TOOLTIP_MS = 5000;

export function SupportRow({ text, onPress, withBorder = false, withIcon = false, disabledTooltip }: Props) {
  const tooltip = useRef<PopoverHandle>(null);
  const ink = disabledTooltip ? 'tertiary' : 'primary';
  const label = (
    <Text color={ink} style={styles.label}>
      {text}
    </Text>
  );

  return (
    <Touchable
      onPress={disabledTooltip ? () => tooltip.current?.toggle(TOOLTIP_MS) : onPress}
      style={[styles.row, withBorder && styles.border]}
    >
      {disabledTooltip ? (
        <Popover ref={tooltip} content={disabledTooltip} style={styles.label}>
          {label}
        </Popover>
      ) : (
        label
      )}
      {withIcon && <Icon name="caret-right" width={16} color={disabledTooltip ? 'tertiary' : 'secondary'} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_TARGET,
    paddingVertical: verticalSpacing.medium,
  },
  border: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  label: { flex: 1 },
});
