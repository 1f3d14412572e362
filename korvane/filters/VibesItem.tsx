/*
 * Draws a vibe filter as a pill that reports the opposite of `selected` and leaves the state to
 * its parent.
 */
import { Pill } from '../controls/selectors/Pill';
import type { FilterCardProps } from './FilterCardProps';

export type VibesItemProps = FilterCardProps & { emoji: string };

/**
 * `emoji` travels to the pill in `rest`.
 */
export function VibesItem({ label, selected, onChange, ...rest }: VibesItemProps) {
  return (
    <Pill {...rest} variant="centered-column" selected={selected} onPress={() => onChange(!selected)}>
      {label}
    </Pill>
  );
}
