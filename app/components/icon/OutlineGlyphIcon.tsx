import { Glyph, type GlyphProps } from './Glyph';
import { outlineGlyphs } from './glyphs';

export type OutlineGlyphName = keyof typeof outlineGlyphs;

export function OutlineGlyphIcon({ name, ...rest }: GlyphProps<OutlineGlyphName>) {
  return <Glyph glyph={outlineGlyphs[name]} {...rest} />;
}
