import { Text, TextGroup, type TextProps } from 'korvane';

const MARKED = /(\*[^*]+\*|<blue>[\s\S]*?<\/blue>)/;

type BoldedTextProps = Pick<TextProps, 'preset' | 'color' | 'style'> & {
  /** "*Bold* and <blue>blue</blue>". */
  description: string;
};

/** A paragraph that says itself which of its words stand out. */
export const BoldedText = ({
  description,
  preset = 'subheadline',
  color = 'secondary',
  style,
}: BoldedTextProps) => (
  <TextGroup preset={preset} color={color} style={style}>
    {description.split(MARKED).map((piece, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: words may repeat, and a piece is its place
      <Text key={place} {...readPiece(piece)} />
    ))}
  </TextGroup>
);

function readPiece(piece: string): TextProps {
  if (piece.startsWith('<blue>') && piece.endsWith('</blue>')) {
    return { color: 'blue', children: piece.slice('<blue>'.length, -'</blue>'.length) };
  }
  return piece.startsWith('*') && piece.endsWith('*')
    ? { weight: 'bold', children: piece.slice(1, -1) }
    : { children: piece };
}
