/*
 * Draws its children as a large title with the heading role, and skips the redraw while they stay
 * the same.
 */
import { Typography } from 'korvane';
import { memo, type PropsWithChildren } from 'react';

export const LargeTabTitle = memo(function LargeTabTitle({ children }: PropsWithChildren) {
  return (
    <Typography
      role="heading"
      variant="title"
      size="lg"
      fontSize={28}
      lineHeight="font/leading/9"
      color="text-primary"
    >
      {children}
    </Typography>
  );
});
