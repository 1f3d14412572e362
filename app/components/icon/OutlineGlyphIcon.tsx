/*
 * Looks a name up in the outline table and leaves the drawing to GlyphIcon.
 */
import { GlyphIcon, type GlyphProps } from './GlyphIcon';
import { outlineGlyphs } from './glyphs';

export type OutlineGlyphName = keyof typeof outlineGlyphs;

export function OutlineGlyphIcon({ name, ...rest }: GlyphProps<OutlineGlyphName>) {
  return <GlyphIcon glyph={outlineGlyphs[name]} {...rest} />;
}
