/*
 * Shows the kit's drawings: three families of glyphs, and the icons and pictures that LagunexSvg
 * finds by name or address. The grids are built from the imported tables, so a name added to a
 * table that is listed here appears without an edit. Glyphs and Tables both lay out their entries
 * with Cell, which puts the name under the drawing. Tints uses hand-picked names instead, to
 * compare sizes, colours and fallbacks side by side.
 */
import { colors, presets, STATIC_BASE_URL, Typography } from 'korvane';
import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type GlyphProps,
  LagunexSvg,
  OutlineGlyphIcon,
  StrokeGlyphIcon,
  SystemGlyphIcon,
} from '@/components';
import { iconTables } from '@/components/icon/findDrawing';
import { outlineGlyphs, strokeGlyphs, systemGlyphs } from '@/components/icon/glyphs';
import { emblems } from '@/components/icon/tables/emblems';
import { illustrations } from '@/components/icon/tables/illustrations';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * Used as the resting colour of the icons and also as the ground behind the one white drawing in
 * Tables.
 */
const INK = colors['accent-900'];

const from = '@/components';

export const drawings: Exhibit[] = [
  { name: 'LagunexSvg', from, use: 'An icon by name, or an SVG document by its address.', Demo: Tints },
  {
    name: 'OutlineGlyphIcon',
    from,
    use: 'Fine crosses, arrows and notice marks. With onPress it is a named button.',
    // The arrow is created once, when the module loads, so the Demo keeps its identity between
    // renders and Glyphs keeps its pressed name. The icon and its table have to belong together,
    // and the shared Name type checks that.
    Demo: () => <Glyphs Icon={OutlineGlyphIcon} of={outlineGlyphs} />,
  },
  {
    name: 'StrokeGlyphIcon',
    from,
    use: 'Firmer chevrons and signs, for headers and steppers.',
    Demo: () => <Glyphs Icon={StrokeGlyphIcon} of={strokeGlyphs} />,
  },
  {
    name: 'SystemGlyphIcon',
    from,
    use: 'Mostly solid marks, such as the empty avatar.',
    Demo: () => <Glyphs Icon={SystemGlyphIcon} of={systemGlyphs} />,
  },
  {
    name: 'iconTables',
    from: '@/components/icon/findDrawing',
    use: 'The names that LagunexSvg knows: its own, and the keys that the server sends.',
    Demo: Tables,
  },
];

const PICTURE = `${STATIC_BASE_URL}pool-passes/early-bird-card.png`;

/**
 * The icons carry no labels of their own, so each caption must list the variants in the order in
 * which they are drawn. Trampoline comes twice to compare an unknown name with and without the
 * amenity fallback.
 */
function Tints() {
  return (
    <>
      <Specimen
        row
        caption="Its own size and grey; color; fill; both on a Check; an unknown name, and as an amenity"
      >
        <LagunexSvg icon="HotTub" />
        <LagunexSvg icon="HotTub" width={40} color={colors['accent-500']} />
        <LagunexSvg icon="HotTub" width={40} fill={colors['green-500']} />
        <LagunexSvg icon="Check" width={32} color={colors.white} fill={colors['accent-500']} />
        <LagunexSvg icon="Trampoline" />
        <LagunexSvg icon="Trampoline" showDefaultForAmenity />
      </Specimen>
      <Specimen row dark caption="On deep water">
        {['Back', 'Close', 'CloseTransparent', 'allSpacesWhite', 'Play'].map((icon) => (
          <LagunexSvg key={icon} icon={icon} color={colors.white} />
        ))}
      </Specimen>
      <Specimen row caption="showName">
        <LagunexSvg icon="SwimmingLanes" showName />
      </Specimen>
      <Specimen row caption="url: with calculateAspectRatio, and with width and height">
        <LagunexSvg url={PICTURE} width={96} calculateAspectRatio aria-label="Early bird pass" />
        <LagunexSvg url={PICTURE} width={64} height={64} />
      </Specimen>
    </>
  );
}

/**
 * Draws one cell for each key of the table and never reads the values, which is why they are typed
 * unknown. Object.keys returns plain strings, hence the cast back to Name.
 */
function Glyphs<Name extends string>({
  Icon,
  of,
}: {
  Icon: ComponentType<GlyphProps<Name>>;
  of: Record<Name, unknown>;
}) {
  // Undefined until the first press, so no glyph starts highlighted. Only one name is held, so
  // pressing a second glyph returns the first to INK.
  const [pressed, setPressed] = useState<Name>();
  return (
    <View style={styles.grid}>
      {(Object.keys(of) as Name[]).map((name) => (
        <Cell key={name} name={name}>
          <Icon
            name={name}
            color={name === pressed ? colors['accent-500'] : INK}
            onPress={() => setPressed(name)}
          />
        </Cell>
      ))}
    </View>
  );
}

/**
 * The pattern matches an underscore, or a small letter with a capital after it, and puts the match
 * back followed by a zero-width space. SwimmingLanes can then break after the g, and
 * allSpacesWhite in two places. The lookahead leaves the capital out of the match, so no letter is
 * lost.
 */
function Cell({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      {children}
      <Typography size="xs" color="text-secondary" style={styles.name}>
        {/* Lets a long name break between its words. */}
        {name.replace(/_|[a-z](?=[A-Z])/g, '$&\u200B')}
      </Typography>
    </View>
  );
}

/** These have shelves of their own. */
const OTHER_TABLES = ['RestroomSelectorIcons', 'PassTypeIcons'];

/**
 * Filters twice: whole tables by title, then entries that have no drawing or that isShownHere
 * turns down. A table left with no entries would still show its title. The white drawing gets a
 * dark ground because the tint alone may not make it visible.
 */
function Tables() {
  return Object.entries(iconTables)
    .filter(([title]) => !OTHER_TABLES.includes(title))
    .map(([title, table]) => (
      <Specimen key={title} caption={title}>
        <View style={styles.grid}>
          {Object.entries(table)
            .filter(([name, Drawing]) => Drawing && isShownHere(name))
            .map(([name]) => (
              <Cell key={name} name={name}>
                <View style={name === 'allSpacesWhite' && styles.dark}>
                  <LagunexSvg icon={name} width={28} height={28} color={INK} />
                </View>
              </Cell>
            ))}
        </View>
      </Specimen>
    ));
}

/**
 * Looks only at the name, so an icon that is also a key of illustrations or emblems is left out
 * whichever table it came from.
 */
const isShownHere = (name: string) => !(name in illustrations || name in emblems);

/**
 * Four cells of 25% fill a row exactly, so the grid sets only a rowGap. A gap between columns
 * would push the fourth cell onto the next line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[3] },
  cell: { width: '25%', alignItems: 'center', gap: presets[1], paddingHorizontal: 2 },
  name: { maxWidth: '100%', textAlign: 'center' },
  dark: { borderRadius: 6, backgroundColor: INK },
});
