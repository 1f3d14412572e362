import { Typography, type TypographyProps } from 'korvane';

const PRIMARY_INK = '#2563EB';
const SECONDARY_INK = '#7C3AED';

type VextaAiTypographyProps = TypographyProps & { emphasis?: 'primary' | 'secondary' };

/** What the AI assistant says, in a colour of its own. */
export function VextaAiTypography({ emphasis = 'primary', style, ...rest }: VextaAiTypographyProps) {
  const color = emphasis === 'primary' ? PRIMARY_INK : SECONDARY_INK;
  return <Typography weight="semibold" letterSpacing={0.15} {...rest} style={[{ color }, style]} />;
}
