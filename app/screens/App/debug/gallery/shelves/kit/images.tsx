/*
 * Shows the ways the app draws raster and vector pictures: photos by address, default images,
 * keyed icons, listing artwork, card brands and single marks. Photos get their addresses from the
 * photo helper, while the icon, artwork and card grids are built from the exports themselves, so a
 * new entry there appears without a change here. Half and Cell supply the captioned boxes that the
 * demos share.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Icon,
  type IconKey,
  icons,
  placeholderImage,
  poolDefaultImage,
  ResponsiveImage,
  ResponsiveImageV2,
} from '@/components';
import * as artwork from '@/components/image/artwork';
import * as cardImages from '@/components/image/cardImages';
import { InviteFriends, LagunexNivlo, LagunexPremium } from '@/components/image/pictureMarks';
import { verifiedMark } from '@/components/image/verifiedMark';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * The origin is asked for on each call, which happens while a demo renders and not at module load.
 * photo(1) gives the origin followed by /media/listings/pool/1/0.svg, so a different seed means a
 * different address.
 */
const photo = (seed: number) => `${device.sandboxOrigin()}/media/listings/pool/${seed}/0.svg`;

export const images: Exhibit[] = [
  {
    name: 'ResponsiveImage',
    from: '@/components',
    use: 'A photo by address, asked for in the size of its box. Size it with containerStyle.',
    Demo: Responsive,
  },
  {
    name: 'ResponsiveImageV2',
    from: '@/components',
    use: 'The same without checks or logging, for a photo that may just have been taken.',
    Demo: ResponsiveV2,
  },
  {
    name: 'poolDefaultImage',
    from: '@/components',
    use: 'For a listing without a photo. Give it to a plain Image: ResponsiveImage takes addresses only.',
    Demo: Defaults,
  },
  {
    name: 'Icon',
    from: '@/components',
    use: 'The older screens’ icon by key, each with a size and an ink of its own.',
    Demo: Icons,
  },
  {
    name: 'Listing artwork',
    from: '@/components/image/artwork',
    use: 'Rules, amenities and measures of a listing, each an image’s source.',
    Demo: Artwork,
  },
  {
    name: 'Card brands',
    from: '@/components/image/cardImages',
    use: 'The mark of a payment card, as an image’s source.',
    Demo: Cards,
  },
  {
    name: 'LagunexNivlo, LagunexPremium, InviteFriends',
    from: '@/components/image/pictureMarks',
    use: 'Pictures that take the width and height of a drawing; 75 by 75 without.',
    Demo: Marks,
  },
  {
    name: 'verifiedMark',
    from: '@/components/image/verifiedMark',
    use: 'For the corner of a verified person’s avatar.',
    Demo: Verified,
  },
];

/**
 * The third photo combines two styles, and the later one wins: letterbox replaces the 3:2 aspect
 * ratio with 2:1 and keeps the rounded corners.
 */
function Responsive() {
  return (
    <View style={styles.halves}>
      <Half caption="measured">
        <ResponsiveImage source={photo(1)} alt="A pool in a garden" containerStyle={styles.photo} />
      </Half>
      <Half caption="isVideoThumbnail">
        <ResponsiveImage source={photo(2)} isVideoThumbnail containerStyle={styles.photo} />
      </Half>
      <Half caption="resizeMode contain">
        <ResponsiveImage
          source={photo(3)}
          resizeMode="contain"
          transparentBackground
          containerStyle={[styles.photo, styles.letterbox]}
        />
      </Half>
    </View>
  );
}

function Half({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <View style={styles.half}>
      <Specimen caption={caption}>{children}</Specimen>
    </View>
  );
}

/**
 * The second half passes undefined on purpose, to show what the component draws before a source is
 * known. It still has a size, because containerStyle sets the box and not the picture.
 */
function ResponsiveV2() {
  return (
    <View style={styles.halves}>
      <Half caption="an address">
        <ResponsiveImageV2 source={photo(4)} containerStyle={styles.photo} />
      </Half>
      <Half caption="no source yet">
        <ResponsiveImageV2 source={undefined} containerStyle={styles.photo} />
      </Half>
    </View>
  );
}

/**
 * The same image is drawn twice, across the full width at 3:2 and in a 75-point square, to show
 * how it fares when the box has another shape.
 */
function Defaults() {
  return (
    <>
      <Image aria-hidden source={poolDefaultImage} style={styles.photo} />
      <Specimen caption="cropped; placeholderImage" row>
        <Image aria-hidden source={poolDefaultImage} style={styles.thumbnail} />
        <Image aria-hidden source={placeholderImage} style={styles.thumbnail} />
      </Specimen>
    </>
  );
}

/**
 * Object.keys returns plain strings, so the cast restores the key type that Icon and the lookup
 * need. An icon whose ink is strictly equal to colors.white gets a dark tile, as it would vanish
 * on a light one; the same white written differently would not match.
 */
function Icons() {
  return (
    <>
      <View style={styles.grid}>
        {(Object.keys(icons) as IconKey[]).map((key) => (
          <Cell key={key} name={key} dark={icons[key].ink === colors.white}>
            <Icon icon={key} />
          </Cell>
        ))}
      </View>
      <Specimen caption="style: width, tintColor, transform" row>
        <Icon icon="locationPin" style={styles.large} />
        <Icon icon="locationPin" style={[styles.large, { tintColor: colors['red-500'] }]} />
        <Icon icon="arrowRight" style={{ transform: [{ rotate: '90deg' }] }} />
      </Specimen>
    </>
  );
}

/**
 * When dark is false or undefined, the second style entry is falsy, and React Native skips it.
 */
function Cell({ name, dark, children }: { name: string; dark?: boolean; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      <View style={[styles.tile, dark && styles.dark]}>{children}</View>
      <Typography size="xs" color="text-tertiary" style={styles.name}>
        {name}
      </Typography>
    </View>
  );
}

/**
 * Takes out the two wide pictures, which need boxes of their own, and treats every remaining
 * export as the source of a 32-point square. Anything else exported from that module would
 * therefore land in the grid as an image; another wide picture should be named in the
 * destructuring.
 */
function Artwork() {
  const { dividerSquiggly, footerBackground, ...squares } = artwork;
  return (
    <>
      <View style={styles.grid}>
        {Object.entries(squares).map(([name, source]) => (
          <Cell key={name} name={name}>
            <Image aria-hidden source={source} style={styles.square} />
          </Cell>
        ))}
      </View>
      <Specimen caption="dividerSquiggly">
        <Image aria-hidden source={dividerSquiggly} style={styles.squiggle} />
      </Specimen>
      <Specimen caption="footerBackground" dark>
        <Image aria-hidden source={footerBackground} contentFit="fill" style={styles.footer} />
      </Specimen>
    </>
  );
}

/**
 * Every export of cardImages is drawn as a card of 40 by 26, so that module has to export image
 * sources only.
 */
function Cards() {
  return (
    <View style={styles.grid}>
      {Object.entries(cardImages).map(([name, source]) => (
        <Cell key={name} name={name}>
          <Image aria-hidden source={source} style={styles.card} />
        </Cell>
      ))}
    </View>
  );
}

/**
 * Two marks keep their default size, and InviteFriends is given 110 by 110 to show that the props
 * take effect.
 */
function Marks() {
  return (
    <Specimen row>
      <LagunexNivlo />
      <LagunexPremium />
      <InviteFriends width={110} height={110} />
    </Specimen>
  );
}

function Verified() {
  return (
    <Specimen dark>
      <Image aria-hidden source={verifiedMark} style={styles.verified} />
    </Specimen>
  );
}

/**
 * Two halves of 48.5% fill 97% of a row and leave 3% between them, so a third wraps below. Cells
 * of 33.3% make rows of three, at 99.9%. A tile has a fixed height but only a minimum width, so a
 * wide icon can stretch it while the names beneath stay level.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: presets[3] },
  half: { width: '48.5%' },
  photo: { aspectRatio: 3 / 2, borderRadius: radius.lg },
  letterbox: { aspectRatio: 2, backgroundColor: colors['dark-blue'] },
  thumbnail: { width: 75, height: 75, borderRadius: radius.lg },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[2] },
  cell: { width: '33.3%', alignItems: 'center' },
  tile: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: radius.lg },
  dark: { backgroundColor: colors['dark-blue'] },
  name: { maxWidth: '100%', fontSize: 10, textAlign: 'center' },
  large: { width: 40 },
  square: { width: 32, height: 32 },
  squiggle: { width: 120, height: 12 },
  footer: { height: 70 },
  card: { width: 40, height: 26 },
  verified: { width: 16, height: 18 },
});
