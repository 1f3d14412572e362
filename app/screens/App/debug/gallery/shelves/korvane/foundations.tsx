/*
 * Shows the base layer of korvane as gallery exhibits: text, colour tables, spacing, corners,
 * shadows and the layout components. Many Demos walk the exported token tables with
 * Object.entries, so a token added to korvane turns up here without an edit. The colour tables
 * pass through the helpers in colorFamilies, which group or filter them, before Swatches draws
 * them. Nothing here holds state.
 */
import {
  backgroundColor,
  buttonColor,
  Card,
  colors,
  HorizontalScroll,
  Icon,
  iconColor,
  presets,
  Row,
  radius,
  Spacer,
  semanticLight,
  shadows,
  Text,
  TextGroup,
  type TextPreset,
  Typography,
  textColor,
  textPresets,
} from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { getColorFamilies, getOwnColors } from './colorFamilies';
import { Swatches } from './Swatches';

/**
 * The const assertion keeps these as literal types, which lets a mapped item go straight into a
 * typed prop without a cast.
 */
const WEIGHTS = ['light', 'regular', 'regular-it', 'medium', 'semibold', 'bold', 'extrabold'] as const;
const TEXT_COLORS = ['primary', 'secondary', 'tertiary', 'blue', 'dark-blue', 'green', 'red'];
const SIZES = ['xl', 'lg', 'md', 'base', 'sm', 'xs', 'xxs'] as const;
const ALIGNMENTS = ['center-left', 'center', 'top-left'] as const;

const SPACES = [
  { label: 'Pools', icon: 'pool' },
  { label: 'Hot tubs', icon: 'hot-tub' },
  { label: 'Pickleball', icon: 'pickleball' },
  { label: 'Tennis', icon: 'tennis' },
  { label: 'Backyards', icon: 'backyard' },
] as const;

export const foundations: Exhibit[] = [
  {
    name: 'Text',
    use: 'The text of screens: a preset, and a weight or colour where it differs.',
    // Object.entries types its keys as plain strings, hence the cast back to TextPreset. The
    // preset names and the figures beside them come from the proxima table; a fontSize of 16 with
    // a lineHeight of 24 would read "16 / 24". The inter font appears only in the weight
    // specimens.
    Demo: () => (
      <>
        <Specimen caption="preset">
          {Object.entries(textPresets.proxima).map(([preset, { fontSize, lineHeight }]) => (
            <Row key={preset} style={styles.apart}>
              <Text preset={preset as TextPreset}>{preset}</Text>
              <Note>{`${fontSize} / ${lineHeight}`}</Note>
            </Row>
          ))}
        </Specimen>
        {(['proxima', 'inter'] as const).map((font) => (
          <Specimen key={font} caption={`weight, in font ${font}`} row>
            {WEIGHTS.map((weight) => (
              <Text key={weight} font={font} weight={weight}>
                {weight}
              </Text>
            ))}
          </Specimen>
        ))}
        <Specimen caption="color" row>
          {TEXT_COLORS.map((color) => (
            <Text key={color} weight="semibold" color={color}>
              {color}
            </Text>
          ))}
        </Specimen>
      </>
    ),
  },
  {
    name: 'TextGroup',
    use: 'One paragraph of Text runs, which take its look unless they name their own.',
    // The spaces between runs sit inside the Text elements, because JSX drops whitespace that
    // contains a line break. Without the trailing space in "Your swim at " the name would stick to
    // the word before it. The wrapped "full refund" is trimmed for the same reason, so its leading
    // space belongs to the run before it.
    Demo: () => (
      <TextGroup color="secondary">
        <Text>Your swim at </Text>
        <Text weight="bold">Palm Shade Lagoon</Text>
        <Text> starts at 2 PM. Cancel by Friday for a </Text>
        <Text weight="bold" color="green">
          full refund
        </Text>
        <Text>.</Text>
      </TextGroup>
    ),
  },
  {
    name: 'Typography',
    use: 'The text of korvane and the newer screens: a variant and a size.',
    // The right-hand column leaves variant out, so it shows the default under the name body.
    // Baseline alignment lets two sizes of text share a line.
    Demo: () => (
      <>
        <Specimen caption="variant and size">
          {SIZES.map((size) => (
            <Row key={size} style={styles.apart}>
              <Typography variant="title" size={size}>{`title ${size}`}</Typography>
              <Typography size={size}>{`body ${size}`}</Typography>
            </Row>
          ))}
        </Specimen>
        <Specimen caption="emphasized, underline" row>
          <Typography>normal</Typography>
          <Typography emphasized="semi">semi</Typography>
          <Typography emphasized>emphasized</Typography>
          <Typography underline>underline</Typography>
        </Specimen>
      </>
    ),
  },
  {
    name: 'colors',
    use: 'Every colour token. Prefer a role (text-, background-, border-) to a step of a scale.',
    // White tints would vanish on a light surface, so that family alone asks for a dark one. The
    // comparison uses the family's exact name from colorFamilies; renaming it there without
    // changing it here would quietly lose the dark ground.
    Demo: () =>
      getColorFamilies().map(({ family, swatches }) => (
        <Swatches key={family} caption={family} swatches={swatches} dark={family === 'White tints'} />
      )),
  },
  {
    name: 'textColor and its kin',
    use: 'Short colour names. The text, icon and button tables also know every token.',
    // Shorthand properties turn the variable names into captions. getOwnColors drops an entry
    // whose name and colour both match a token, so what remains is either new or has a different
    // value. semanticLight is nested by kind and then role, so flatMap flattens it into pairs
    // labelled with both words. The tuple annotation is needed because an array literal would
    // otherwise be inferred as string[].
    Demo: () => (
      <>
        {Object.entries({ textColor, iconColor, buttonColor, backgroundColor }).map(([name, table]) => (
          <Swatches key={name} caption={name} swatches={getOwnColors(table)} />
        ))}
        <Swatches
          caption="semanticLight"
          swatches={Object.entries(semanticLight).flatMap(([kind, roles]) =>
            Object.entries(roles).map(([role, color]): [string, string] => [`${kind} ${role}`, color]),
          )}
        />
      </>
    ),
  },
  {
    name: 'presets',
    use: 'The spacing steps, for every gap, margin and padding.',
    // Each bar is as tall as the step it stands for, and the row aligns its columns at the bottom
    // so that the heights can be compared.
    Demo: () => (
      <Row style={styles.steps}>
        {Object.entries(presets).map(([step, length]) => (
          <View key={step} style={styles.step}>
            <View style={[styles.bar, { height: length }]} />
            <Typography weight="bold">{step}</Typography>
            <Note>{`${length} pt`}</Note>
          </View>
        ))}
      </Row>
    ),
  },
  {
    name: 'radius',
    use: 'Corners: small for chips, large for cards, full for pills.',
    // The radius given here replaces the one built into Tile, because Tile applies the passed
    // style last.
    Demo: () => (
      <Row spacing={2}>
        {Object.entries(radius).map(([name, borderRadius]) => (
          <Tile key={name} label={name} style={{ borderRadius, backgroundColor: colors['accent-100'] }} />
        ))}
      </Row>
    ),
  },
  {
    name: 'shadows',
    use: 'Values for the boxShadow style.',
    // These tiles set no radius, so they keep Tile's own corners.
    Demo: () => (
      <Row spacing={3}>
        {Object.entries(shadows).map(([name, boxShadow]) => (
          <Tile key={name} label={name} style={{ boxShadow }} />
        ))}
      </Row>
    ),
  },
  {
    name: 'Row',
    use: 'Side by side, with spacing and padding in steps.',
    // The tall icon beside small text makes the vertical alignment visible; with items of equal
    // height the three rows would look much the same.
    Demo: () =>
      ALIGNMENTS.map((alignment) => (
        <Row
          key={alignment}
          alignment={alignment}
          spacing={2}
          padding={{ horizontal: 3, vertical: 2 }}
          style={styles.shallows}
        >
          <Icon name="swimming-pool-two-tone" width={40} color="blue" />
          <Typography size="sm">{alignment}</Typography>
        </Row>
      )),
  },
  {
    name: 'Spacer',
    use: 'Empty room, in steps of height or width.',
    // The Spacer has nothing to show by itself, so a coloured View wraps it and takes on its size.
    // Height stays at 3 while width runs through the steps.
    Demo: () => (
      <Specimen caption="height 3, width 1 to 7" row>
        {([1, 2, 3, 4, 5, 6, 7] as const).map((step) => (
          <View key={step} style={styles.room}>
            <Spacer height={3} width={step} />
          </View>
        ))}
      </Specimen>
    ),
  },
  {
    name: 'Card',
    use: 'A raised surface for things that belong together.',
    Demo: () => (
      <Card>
        <Text preset="headline">Palm Shade Lagoon</Text>
        <Text preset="subheadline" color="secondary">
          Saturday, 2 to 5 PM · 6 guests
        </Text>
      </Card>
    ),
  },
  {
    name: 'HorizontalScroll',
    use: 'A row that is wider than the screen.',
    // The scroll view reaches past the padding around it through a negative margin, and its
    // content is padded by the same amount. The first chip therefore lines up with the other
    // exhibits while the row can scroll to the edge.
    Demo: () => (
      <HorizontalScroll style={styles.bleed} contentContainerStyle={styles.spaces}>
        {SPACES.map(({ label, icon }) => (
          <Row key={label} spacing={2} padding={{ horizontal: 3, vertical: 3 }} style={styles.shallows}>
            <Icon name={icon} color="blue" />
            <Typography weight="semibold">{label}</Typography>
          </Row>
        ))}
      </HorizontalScroll>
    ),
  },
];

function Note({ children }: { children: ReactNode }) {
  return (
    <Typography size="xs" color="text-tertiary">
      {children}
    </Typography>
  );
}

/**
 * A sample box with its label in the middle. The passed style comes after the base style and
 * overrides it, which is how the radius exhibit swaps the corners. Tiles share the width of their
 * row through flex 1, while the height is fixed.
 */
function Tile({ label, style }: { label: string; style: ViewStyle }) {
  return (
    <View style={[styles.tile, style]}>
      <Note>{label}</Note>
    </View>
  );
}

/**
 * The negative margin in bleed and the horizontal padding in spaces must use the same preset, or
 * the chips would no longer line up with the content around them.
 */
const styles = StyleSheet.create({
  apart: { alignItems: 'baseline', justifyContent: 'space-between' },
  steps: { alignItems: 'flex-end' },
  step: { flex: 1, alignItems: 'center' },
  bar: {
    width: presets[4],
    marginBottom: presets[1],
    borderRadius: radius.sm / 2,
    backgroundColor: colors['accent-400'],
  },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: presets[7],
    borderRadius: radius.lg,
  },
  shallows: { borderRadius: radius.md, backgroundColor: colors['accent-100'] },
  room: { backgroundColor: colors['accent-200'] },
  bleed: { marginHorizontal: -presets[3] },
  spaces: { gap: presets[2], paddingHorizontal: presets[3] },
});
