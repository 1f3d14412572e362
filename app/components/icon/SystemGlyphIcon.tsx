import { Glyph, type GlyphProps } from './Glyph';
import { systemGlyphs } from './glyphs';

export type SystemGlyphName = keyof typeof systemGlyphs;

export function SystemGlyphIcon({ name, ...rest }: GlyphProps<SystemGlyphName>) {
  return <Glyph glyph={systemGlyphs[name]} {...rest} />;
}
