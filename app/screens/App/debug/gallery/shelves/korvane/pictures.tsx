/*
 * Shows the pictures available to the app in three groups: vector drawings shipped with korvane,
 * the hero picture for each kind of pass, and rendered scenes from the app's own assets. The
 * groups differ in how a picture is loaded: drawings are imported as components, heroes are looked
 * up by pass type, and scenes are required by path. The pictures are hidden from screen readers,
 * and the captions name them instead.
 */
import { Image } from 'expo-image';
import { colors, PassSelectionCardType, presets, radius } from 'korvane';
import SummerPassCard from 'korvane/assets/passes/summer-pass-card.svg';
import SummerPassCardAlternate from 'korvane/assets/passes/summer-pass-card-alternate.svg';
import SummerPassCardHd from 'korvane/assets/passes/summer-pass-card-hd.svg';
import AnnounceToFans from 'korvane/assets/pool-passes/announce-to-fans.svg';
import PoolPassIntro from 'korvane/assets/pool-passes/pool-pass-intro.svg';
import { HERO_FILL, HERO_IMAGE_BY_TYPE } from 'korvane/pool-passes/passKinds';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * Drawings, Heroes and Scenes are hoisted function declarations, which lets the array refer to
 * them ahead of their definitions.
 */
export const pictures: Exhibit[] = [
  {
    name: 'korvane/assets',
    use: 'Drawings that ship with the app. Import one by its path and give it a width and a height.',
    Demo: Drawings,
  },
  {
    name: 'HERO_IMAGE_BY_TYPE',
    use: 'The picture of each kind of pass, from the static host, on its HERO_FILL.',
    Demo: Heroes,
  },
  {
    name: 'assets: modelled scenes',
    use: 'Pictures of people at the water, rendered by scripts/pictures/models. Home’s tiles are of this family.',
    Demo: Scenes,
  },
];

/**
 * The SVG imports are used as components, so size is given through width and height props rather
 * than a style. Those numbers set each drawing's proportions on screen; change both together to
 * avoid empty space around it.
 */
function Drawings() {
  // The intro drawing fills the width at a fixed height, and its View supplies the accent colour
  // behind it and clips it to the rounded corners.
  return (
    <>
      <Specimen caption="passes/summer-pass-card-hd.svg, summer-pass-card-alternate.svg" row dark>
        <SummerPassCardHd aria-hidden width={162} height={113} />
        <SummerPassCardAlternate aria-hidden width={75} height={53} />
      </Specimen>
      <Specimen caption="passes/summer-pass-card.svg, pool-passes/announce-to-fans.svg" row>
        <SummerPassCard aria-hidden width={75} height={53} />
        <AnnounceToFans aria-hidden width={56} height={70} />
      </Specimen>
      <Specimen caption="pool-passes/pool-pass-intro.svg, over accent-200">
        <View style={styles.intro}>
          <PoolPassIntro aria-hidden width="100%" height={280} />
        </View>
      </Specimen>
    </>
  );
}

/** One kind for each hero; the other kinds share these. */
const KINDS = [
  'STANDARD_ACCESS',
  'FAMILY_AND_FRIENDS',
  'VIP_ACCESS',
  'PICKLEBALL_STANDARD',
  'PICKLEBALL_PRO',
  'PICKLEBALL_VIP',
  'TENNIS_STANDARD',
  'TENNIS_PRO',
  'TENNIS_VIP',
  'BASKETBALL_STANDARD',
  'BASKETBALL_PRO',
  'BASKETBALL_VIP',
] as const;

/**
 * Each name in KINDS leads to an enum value, which then selects both the picture and its
 * background. A kind added to the list needs an entry in both lookup tables.
 */
function Heroes() {
  return (
    <View style={styles.grid}>
      {KINDS.map((kind) => {
        // Indexing the enum by name type-checks because KINDS is declared as const; as plain
        // strings the names would be too wide to serve as keys.
        const type = PassSelectionCardType[kind];
        // The background takes two lookups: HERO_FILL gives the name of a colour for the launched
        // state, and colors turns that name into the value to paint.
        return (
          <View key={kind} style={styles.cell}>
            <Specimen caption={kind}>
              <Image
                aria-hidden
                source={HERO_IMAGE_BY_TYPE[type]}
                style={[styles.hero, { backgroundColor: colors[HERO_FILL[type].launched] }]}
              />
            </Specimen>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Each require has its path written out in full because the React Native bundler resolves it at
 * build time; a path assembled from a variable would not be found.
 */
function Scenes() {
  // The order in the banner's style array matters: banner comes after hero, so its aspectRatio of
  // 3 replaces 225 / 146 while the rounded corners remain. The other two use contain, which fits
  // the entire picture into its box without cropping.
  return (
    <>
      <Specimen caption="home/nivlo-banner.webp">
        <Image
          aria-hidden
          source={require('@/assets/home/nivlo-banner.webp')}
          style={[styles.hero, styles.banner]}
        />
      </Specimen>
      <Specimen caption="user-location/location-services.webp">
        <Image
          aria-hidden
          source={require('@/assets/user-location/location-services.webp')}
          contentFit="contain"
          style={styles.map}
        />
      </Specimen>
      <Specimen caption="favorites/invite-friends.webp" row dark>
        <Image
          aria-hidden
          source={require('@/assets/favorites/invite-friends.webp')}
          contentFit="contain"
          style={styles.friends}
        />
      </Specimen>
    </>
  );
}

/**
 * Two cells of 48.5% take up 97% of a row, and space-between puts the remaining 3% between them,
 * so the twelve heroes stand two abreast. A width above 50% would leave one per row.
 */
const styles = StyleSheet.create({
  intro: { borderRadius: 30, overflow: 'hidden', backgroundColor: colors['accent-200'] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: presets[3] },
  cell: { width: '48.5%' },
  hero: { aspectRatio: 225 / 146, borderRadius: radius.lg, overflow: 'hidden' },
  banner: { aspectRatio: 3 },
  map: { width: '100%', aspectRatio: 390 / 300 },
  friends: { width: 130, height: 120 },
});
