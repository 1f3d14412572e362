import { evenLines } from '../../text/evenLines';
import { Typography, type TypographyProps } from '../../text/Typography';

type Props = Pick<TypographyProps, 'color'> & {
  children: string;
  /** `xl` names a page, `md` a part of it. */
  size?: 'md' | 'xl';
  centred?: boolean;
};

export function GuideHeading({ children, size = 'md', color, centred }: Props) {
  return (
    <Typography
      role="heading"
      variant="title"
      size={size}
      weight="extrabold"
      color={color}
      // Larger, its long words would break on a small phone.
      maxFontSizeMultiplier={size === 'xl' ? 1.3 : undefined}
      textBreakStrategy="balanced"
      style={[evenLines, centred && { textAlign: 'center' }]}
    >
      {children}
    </Typography>
  );
}
