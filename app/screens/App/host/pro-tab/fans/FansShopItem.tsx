/*
 * Shows a shop item as a square picture above its title and price. With onPress it is a link that
 * reads as one phrase, such as "Flamingo float, $28"; without it, the same content stands in a
 * plain view.
 */
import { Image } from 'expo-image';
import { colors, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = {
  /** The picture's address. */
  image?: string | null;
  title: string;
  price?: string | null;
  onPress?(): void;
};

export function FansShopItem({ image, title, price, onPress }: Props) {
  const content = (
    <>
      <View style={styles.frame}>
        <Image source={image} accessibilityLabel={title} contentFit="cover" style={StyleSheet.absoluteFill} />
      </View>
      <View>
        <Typography variant="title" size="xs" weight="bold" color="white">
          {title}
        </Typography>
        <Typography size="lg" color="white">
          {price}
        </Typography>
      </View>
    </>
  );

  if (!onPress) return <View style={styles.item}>{content}</View>;
  return (
    <Touchable
      role="link"
      aria-label={[title, price].filter(Boolean).join(', ')}
      pressedOpacity={0.85}
      onPress={onPress}
      style={styles.item}
    >
      {content}
    </Touchable>
  );
}

/**
 * Both the item's width and the picture's height, so the picture stays square and long titles wrap
 * instead of widening the item.
 */
const SIDE = 150;

const styles = StyleSheet.create({
  item: { width: SIDE, gap: presets[2] },
  frame: {
    width: SIDE,
    height: SIDE,
    borderRadius: 20,
    backgroundColor: colors['accent-100'],
    overflow: 'hidden',
  },
});
