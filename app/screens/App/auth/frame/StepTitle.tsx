/*
 * Renders a step's title in bold, with the heading role for screen readers.
 */
import { Text } from 'korvane';
import type { ReactNode } from 'react';

export function StepTitle({ children }: { children: ReactNode }) {
  return (
    <Text role="heading" preset="title-3" weight="bold">
      {children}
    </Text>
  );
}
