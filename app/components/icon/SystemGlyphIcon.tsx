/*
 * Looks a name up in the system table and leaves the drawing to GlyphIcon.
 */
import { GlyphIcon, type GlyphProps } from './GlyphIcon';
import { systemGlyphs } from './glyphs';

export type SystemGlyphName = keyof typeof systemGlyphs;

export function SystemGlyphIcon({ name, ...rest }: GlyphProps<SystemGlyphName>) {
  return <GlyphIcon glyph={systemGlyphs[name]} {...rest} />;
}
