import { Glyph, type GlyphProps } from './Glyph';
import { strokeGlyphs } from './glyphs';

export type StrokeGlyphName = keyof typeof strokeGlyphs;

export function StrokeGlyphIcon({ name, ...rest }: GlyphProps<StrokeGlyphName>) {
  return <Glyph glyph={strokeGlyphs[name]} {...rest} />;
}
