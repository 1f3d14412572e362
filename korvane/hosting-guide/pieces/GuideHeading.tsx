import { Typography } from '../../text/Typography';

/** Opens a part of a page. */
export function GuideHeading({ children }: { children: string }) {
  return (
    <Typography role="heading" variant="title" size="md" weight="extrabold">
      {children}
    </Typography>
  );
}
