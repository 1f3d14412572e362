/*
 * Looks a name up in the stroke table and leaves the drawing to GlyphIcon.
 */
import { GlyphIcon, type GlyphProps } from './GlyphIcon';
import { strokeGlyphs } from './glyphs';

export type StrokeGlyphName = keyof typeof strokeGlyphs;

export function StrokeGlyphIcon({ name, ...rest }: GlyphProps<StrokeGlyphName>) {
  return <GlyphIcon glyph={strokeGlyphs[name]} {...rest} />;
}
