/*
 * Draws a muted line of explanation in one of two text styles, picked by the onboarding hook.
 */
import { Text, Typography } from 'korvane';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';

/** Explains a control, under its label. */
export function ControlSublabel({ children }: { children?: string | null }) {
  const isSecondGeneration = useOnboardingV2();
  // Stands after the hook, since React needs the same hooks to run on every render.
  if (!children) return null;
  return isSecondGeneration ? (
    <Typography variant="body" size="sm" weight="medium" color="secondary">
      {children}
    </Typography>
  ) : (
    <Text preset="subheadline" color="secondary">
      {children}
    </Text>
  );
}
