import { useSheetStep } from '@/components/sheet/parts/useSheetStep';

/** Stands before the changing content of a sheet, so that each step is shown and read from its start. */
export function StepStart({ step }: { step: string | number }) {
  useSheetStep(step);
  return null;
}
