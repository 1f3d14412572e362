import { type TextColor, Typography } from 'korvane';

export type TextSegment = {
  text: string;
  bold?: boolean;
  underline?: boolean;
  highlightTextColor?: TextColor;
  /** Makes it an inline link. */
  onPress?(): void;
};

type Props = { segments: readonly TextSegment[]; boldColor?: TextColor };

/** One flowing paragraph, parts of which stand out or can be pressed. */
export const SegmentedText = ({ segments, boldColor = 'text-primary' }: Props) => (
  <Typography size="sm" weight="medium" color="text-secondary">
    {segments.map(({ text, bold, underline, highlightTextColor, onPress }) => (
      <Typography
        key={text}
        size="sm"
        weight={bold ? 'semibold' : 'medium'}
        color={highlightTextColor ?? (bold ? boldColor : 'text-secondary')}
        underline={underline}
        {...(onPress && { role: 'link', onPress: () => onPress() })}
      >
        {/* A link stays in one line. */}
        {onPress ? text.replaceAll(' ', '\u00A0') : text}
      </Typography>
    ))}
  </Typography>
);
