/*
 * Draws a must-have filter as a pill. The card keeps no state: a press reports the opposite of
 * `selected`, and the look changes once the parent passes the new value.
 */
import { Pill } from '../controls/selectors/Pill';
import type { IconName } from '../icons/iconNames';
import type { FilterCardProps } from './FilterCardProps';

type MustHaveItemProps = FilterCardProps & { iconName: IconName };

/**
 * `iconName` reaches the pill through `rest`, along with `disabled`, `style` and `testID`.
 */
export function MustHaveItem({ label, selected, onChange, ...rest }: MustHaveItemProps) {
  return (
    <Pill {...rest} variant="centered-column" selected={selected} onPress={() => onChange(!selected)}>
      {label}
    </Pill>
  );
}
