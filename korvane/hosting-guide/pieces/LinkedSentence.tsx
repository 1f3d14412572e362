/*
 * Nests the link inside the sentence's own Typography, so that it wraps with the words around it.
 */
import { linkKeyProps } from '../../text/linkKeys';
import { Typography, type TypographyProps } from '../../text/Typography';

type Props = TypographyProps & {
  before: string;
  link: string;
  after: string;
  /** Without it, the sentence is plain. */
  onLinkPress?(): void;
};

/**
 * The three parts are joined as they are, so `before` and `after` bring their own spaces. The
 * link's weight and colour follow `look` and win over it.
 */
export function LinkedSentence({ before, link, after, onLinkPress, ...look }: Props) {
  return (
    <Typography {...look}>
      {before}
      {onLinkPress ? (
        <Typography
          {...look}
          {...linkKeyProps}
          role="link"
          weight="bold"
          color="text-accent"
          underline
          onPress={() => onLinkPress()}
        >
          {link}
        </Typography>
      ) : (
        link
      )}
      {after}
    </Typography>
  );
}
