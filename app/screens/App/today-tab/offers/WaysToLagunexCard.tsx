/*
 * Draws one picture tile with a shade, an icon and a title, and turns a press into a move to
 * Explore. The tile's slugs are handed over as they are, so the list of tiles alone decides where
 * each one leads. The row that holds the card sets its width, which in turn sets the size of the
 * letters.
 */
import { colors, Text, Touchable } from 'korvane';
import { Image, StyleSheet, View } from 'react-native';
import { ChildlessGradient } from '@/components/decor/Gradient';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { useExplore } from '@/screens/App/today-tab/useExplore';
import type { UseCaseTile } from './useCaseTiles';

const BLACK = colors['blackAlpha-full'];
/**
 * Adding two digits for the alpha needs BLACK to be a six-digit hex colour. Hex 50 is 80 of 255,
 * about 31 percent.
 */
const SHADE = [BLACK, `${BLACK}50`, 'transparent', 'transparent'] as const;
const ICON_SIZE = moderateScale(18);
/** Below it the longest title fits on its line only in smaller letters. */
const COMPACT_WIDTH = 190;

type Props = { content: UseCaseTile; cardWidth: number };

/** A picture of something to do, which opens Explore on the places for it. */
export function WaysToLagunexCard({ content, cardWidth }: Props) {
  const explore = useExplore();
  const { title, picture, icon, spaceType, useCase } = content;

  // One slug is enough: the tennis tile has a space type and no use case. A tile with neither does
  // nothing when pressed.
  function open() {
    if (spaceType || useCase) explore({ initialTab: spaceType, initialUseCase: useCase });
  }

  // The picture and the shade come before the words, so the words are painted on top. The label
  // names the whole tile for a screen reader, and the picture is hidden from it.
  return (
    <Touchable
      aria-label={title}
      pressedOpacity={0.9}
      onPress={open}
      style={[styles.tile, { width: cardWidth }]}
    >
      <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
      <ChildlessGradient colors={SHADE} overrideStyle={StyleSheet.absoluteFill} />
      <View style={styles.words}>
        <LagunexSvg icon={icon ?? 'Default'} color={colors.white} width={ICON_SIZE} height={ICON_SIZE} />
        <Text
          preset={cardWidth < COMPACT_WIDTH ? 'caption' : 'subheadline'}
          weight="bold"
          color="white"
          // Usually one line, and in large type another.
          numberOfLines={2}
          style={styles.title}
        >
          {title}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The hidden overflow cuts the picture to the tile's rounded corners. The title may shrink, so
 * that a long one wraps beside the icon instead of running out of the tile.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: moderateScale(16), overflow: 'hidden' },
  picture: { width: '100%', height: moderateScale(218) },
  words: {
    position: 'absolute',
    left: horizontalSpacing.small,
    right: horizontalSpacing.small,
    bottom: verticalSpacing.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  title: { flexShrink: 1 },
});
