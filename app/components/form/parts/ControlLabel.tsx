import { Icon, type IconProps, presets, Row, Text, Typography } from 'korvane';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';

type Props = {
  children?: string | null;
  /** Drawn after the words, only in the second generation of the host's screens. */
  iconName?: IconProps['name'];
};

/** Heads a control of a listing's settings. */
export function ControlLabel({ children, iconName }: Props) {
  const isSecondGeneration = useOnboardingV2();
  if (!children) return null;
  if (!isSecondGeneration) {
    return (
      <Text preset="headline" weight="semibold">
        {children}
      </Text>
    );
  }
  return (
    <Row style={{ alignItems: 'center', gap: presets[2] }}>
      <Typography variant="body" size="lg" weight="medium" emphasized="normal" style={{ flexShrink: 1 }}>
        {children}
      </Typography>
      {iconName && <Icon name={iconName} color="blackAlpha-full" />}
    </Row>
  );
}
