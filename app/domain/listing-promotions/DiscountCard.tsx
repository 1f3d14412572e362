/*
 * Draws one promotion as a card: a header that works as a checkbox, an optional line that folds
 * the rest away, and a dropdown that opens a sheet of percentages. The parent owns both the
 * percentage and whether the promotion is on. Presses only call back, and the card changes once
 * new props arrive. Just the folding and the handle of the sheet are kept here.
 */
import { Card, colors, Dropdown, Icon, type IconName, presets, Touchable, Typography } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { DropDownSelectionSheet } from '@/domain/listing-settings/controls/drop-downs/DropDownSelectionSheet';

type Props = {
  title: string;
  description: string;
  icon: IconName;
  /**
   * Matched against the value of each option, not its description.
   */
  value: string;
  enabled: boolean;
  /**
   * Carries no new state, so the parent has to flip `enabled` itself.
   */
  onToggle(): void;
  onValueChange(value: string): void;
  selectOptions: readonly { value: string; description: string }[];
  dropdownLabel?: string;
  /** Begins closed, under a line that opens it. */
  expandable?: boolean;
};

/** A promotion that a host switches on and gives a percentage. */
export function DiscountCard({
  title,
  description,
  icon,
  value,
  enabled,
  onToggle,
  onValueChange,
  selectOptions,
  dropdownLabel = '',
  expandable = false,
}: Props) {
  // Read on the first render only. A card that is not expandable begins open and, having no line
  // to press, stays open.
  const [expanded, setExpanded] = useState(!expandable);
  // The sheet is opened and closed through this handle rather than by state: the dropdown presents
  // it, and closeBottomSheet dismisses it.
  const sheet = useRef<SheetHandle>(null);
  // A value that is not among the options is shown as it stands, such as "25% off" where the list
  // goes from 20 to 30.
  const shown = selectOptions.find((option) => option.value === value)?.description ?? value;

  // The sheet sits outside the folded part, so it stays mounted when the card is closed. The
  // dropdown does not depend on `enabled`: a host can pick a percentage while the promotion is
  // off, and picking one does not switch it on.
  return (
    <Card style={[styles.card, enabled && styles.enabled]}>
      <Touchable
        role="checkbox"
        aria-checked={enabled}
        accessibilityLabel={title}
        onPress={onToggle}
        style={styles.switch}
      >
        <View style={styles.row}>
          <Icon name={icon} width={28} color={enabled ? 'primary' : 'secondary'} />
          <Checkbox isSquare selected={enabled} />
        </View>
        <Typography size="lg" weight="semibold">
          {title}
        </Typography>
      </Touchable>
      {expandable && (
        <Touchable aria-expanded={expanded} onPress={() => setExpanded(!expanded)} style={styles.expander}>
          <Typography size="sm" weight="semibold" color="text-accent">
            {expanded ? 'Hide' : 'Expand'}
          </Typography>
          <Icon name={expanded ? 'caret-up' : 'caret-down'} width={16} />
        </Touchable>
      )}
      {expanded && (
        <>
          <Typography color="secondary">{description}</Typography>
          <Dropdown
            variant="half"
            label={dropdownLabel || undefined}
            value={shown || '--'}
            onPress={() => sheet.current?.present()}
          />
        </>
      )}
      <DropDownSelectionSheet
        forwardRef={sheet}
        title={title}
        option={{ selectOptions }}
        defaultValue={value}
        // A percentage that is not on offer stays until another is picked.
        onHandleSave={(choice) => choice && onValueChange(choice.value)}
        closeBottomSheet={() => sheet.current?.dismiss()}
      />
    </Card>
  );
}

/**
 * `enabled` is laid over `card` and sets colours but no sizes, so switching a promotion does not
 * move the layout.
 */
const styles = StyleSheet.create({
  card: { gap: presets[2] },
  enabled: { borderColor: colors['border-accent'], backgroundColor: colors['background-primary'] },
  switch: { gap: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  expander: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
