/*
 * Draws overlapping round faces in a row, shrinking from the middle outwards. Size and stacking
 * follow from a face's distance to the middle, and the whole is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { manageGuests } from '../copy/pro-tab/proTabManageGuests';
import { CoverImage } from '../layout/CoverImage';
import { Disc } from '../layout/Disc';
import { hasPicture, type ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';

const MOST = 7;
const FRUIT = manageGuests.imageReplacementEmojis.slice(0, 3);
const SIZES = { mobile: 80, desktop: 104 };

type FansImageCollageProps = { images: readonly ImageInput[]; variant?: keyof typeof SIZES };

/** The fans' faces, the largest in the middle. Fruit stands in for a missing one, and before the first fan. */
export function FansImageCollage({ images, variant = 'desktop' }: FansImageCollageProps) {
  const largest = SIZES[variant === 'desktop' ? 'desktop' : 'mobile'];
  // Images beyond the seventh are dropped. An empty list becomes three missing faces, one for each
  // fruit.
  const faces = images.length ? images.slice(0, MOST) : FRUIT.map(() => undefined);
  const middle = (faces.length - 1) / 2;

  return (
    <View aria-hidden style={styles.collage}>
      {faces.map((image, index) => {
        // An even number has its middle between two faces: four of them lie 1.5, 0.5, 0.5 and 1.5
        // away.
        const distance = Math.abs(index - middle);
        // Each step outwards costs 18 % of the largest side. The outermost of seven, at distance
        // 3, keeps 46 %, or about 48 of 104 points; the limit of seven thus also keeps sizes
        // positive.
        const side = largest * (1 - distance * 0.18);
        // Doubling the distance makes half steps whole, so `zIndex` stays an integer and nearer
        // faces lie on top: 7 in the middle of seven, 1 at the ends. The emoji ignores the
        // system's font scale, as its disc does not grow with it.
        return (
          <Disc
            // biome-ignore lint/suspicious/noArrayIndexKey: a face is its place, and may be there twice.
            key={index}
            side={side}
            style={[styles.disc, { marginHorizontal: side * -0.13, zIndex: MOST - Math.round(distance * 2) }]}
          >
            {hasPicture(image) ? (
              <CoverImage image={image} />
            ) : (
              <Typography allowFontScaling={false} fontSize={side * 0.42}>
                {FRUIT[index % FRUIT.length]}
              </Typography>
            )}
          </Disc>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  collage: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  disc: {
    borderWidth: 3,
    borderColor: colors['background-primary'],
    backgroundColor: colors['accent-100'],
  },
});
