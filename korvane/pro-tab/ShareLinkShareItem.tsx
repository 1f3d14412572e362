import { StyleSheet, useWindowDimensions } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { Disc } from '../layout/Disc';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { buttonColor, resolveColor } from '../tokens/namedColors';

const DISC = 40;
const WIDTH = 60;
/** Between the item's edge and its disc. */
export const DISC_MARGIN = (WIDTH - DISC) / 2;

export type ShareItem = {
  title: string;
  icon: IconName;
  onPress(): void;
  /** The icon is a disc of its own, in its own colours. */
  isIconFullCircle?: boolean;
  /** Fills the disc behind any other icon. */
  iconBackground?: keyof typeof buttonColor;
};

/** Large type widens an item, or its label would run into the next. */
export const useShareItemWidth = () => Math.round(WIDTH * Math.max(1, useWindowDimensions().fontScale));

export function ShareLinkShareItem({
  title,
  icon,
  onPress,
  isIconFullCircle,
  iconBackground = 'background-accent',
}: ShareItem) {
  const width = useShareItemWidth();
  const isFull = isIconFullCircle === true;

  return (
    <Touchable
      aria-label={title}
      pressedOpacity={0.9}
      onPress={() => onPress()}
      style={[styles.item, { width }]}
    >
      <Disc side={DISC} style={!isFull && { backgroundColor: resolveColor(buttonColor, iconBackground) }}>
        <Icon name={icon} width={isFull ? DISC : 24} color={isFull ? undefined : 'white'} />
      </Disc>
      <Typography size="xs" weight="medium" letterSpacing={-0.24} style={styles.title}>
        {title}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: presets[1] },
  title: { textAlign: 'center' },
});
