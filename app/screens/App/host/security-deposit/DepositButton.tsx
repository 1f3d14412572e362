/*
 * Maps one small set of props onto the button of either generation, so the sheets needn't know
 * which is in use.
 */
import { colors, Button as KorvaneButton } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button } from '@/components';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';

/**
 * Only disabled and onPress reach the inner button through the rest; isQuiet is taken out first,
 * as it just picks the look.
 */
type Props = { children: string; isQuiet?: boolean; disabled?: boolean; onPress(): void };

/** A button of the deposit's sheets, in the look of either generation. */
export function DepositButton({ children, isQuiet = false, ...rest }: Props) {
  const isSecondGeneration = useOnboardingV2();

  if (isSecondGeneration)
    return (
      <KorvaneButton
        variant={isQuiet ? 'ghost' : 'primary'}
        size="lg"
        buttonStyle="capsule"
        fullWidth
        {...rest}
      >
        {children}
      </KorvaneButton>
    );
  return (
    <Button
      preset={isQuiet ? 'linkInline' : 'fullWidthPrimary'}
      text={children}
      textProps={{ weight: 'bold' }}
      style={isQuiet && styles.quiet}
      textStyle={isQuiet && styles.quietLabel}
      {...rest}
    />
  );
}

/**
 * The quiet link gets a minimum height of 44, which leaves more room to press than its text alone.
 */
const styles = StyleSheet.create({
  quiet: { alignSelf: 'center', minHeight: 44 },
  quietLabel: { color: colors['text-secondary'] },
});
