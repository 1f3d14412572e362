/*
 * Draws a header's back or close glyph, either dark on a disc or bare and grey. The keys of
 * `GLYPH_LABELS` define which names count as glyphs, and its values are the words read out for
 * them.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { HeaderDisc } from '@/components/frames/HeaderDisc';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';

export const DISC_SIZE = 36;
const CONTAINED_INK = '#25291C';
const BARE_INK = '#BEBEBE';

/** The names that the plain header has for these glyphs. */
export const GLYPHS = { Back: 'left', Close: 'close' } as const;
export const GLYPH_LABELS = { left: 'Go back', close: 'Close' } as const;
// The outline set is a hairline at these sizes.
const STROKES = { left: 'chevron-left', close: 'x' } as const;

type GlyphName = keyof typeof GLYPH_LABELS;

/**
 * Looks at own keys only: `in` would also take a caption such as "constructor" for a glyph.
 */
export const isGlyphName = (type: string): type is GlyphName => Object.hasOwn(GLYPH_LABELS, type);

type Props = { name: GlyphName; contained?: boolean; containedSize?: number; style?: StyleProp<ViewStyle> };

export function NavGlyph({ name, contained = true, containedSize = 15, style }: Props) {
  // `containedSize` and `style` have no effect on a bare glyph.
  if (!contained) return <StrokeGlyphIcon name={STROKES[name]} size={16} color={BARE_INK} />;

  return (
    <HeaderDisc size={DISC_SIZE} style={style}>
      <StrokeGlyphIcon name={STROKES[name]} size={containedSize} color={CONTAINED_INK} />
    </HeaderDisc>
  );
}
