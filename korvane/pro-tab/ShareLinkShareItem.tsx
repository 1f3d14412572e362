import { StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { buttonColor, resolveColor } from '../tokens/namedColors';

const DISC = 40;

export type ShareItem = {
  title: string;
  icon: IconName;
  onPress(): void;
  /** The icon is a disc of its own, in its own colours. */
  isIconFullCircle?: boolean;
  /** Fills the disc behind any other icon. */
  iconBackground?: keyof typeof buttonColor;
};

export function ShareLinkShareItem({
  title,
  icon,
  onPress,
  isIconFullCircle,
  iconBackground = 'background-accent',
}: ShareItem) {
  return (
    <Touchable aria-label={title} pressedOpacity={0.9} onPress={() => onPress()} style={styles.item}>
      {isIconFullCircle === true ? (
        <Icon name={icon} width={DISC} style={styles.disc} />
      ) : (
        <View style={[styles.disc, { backgroundColor: resolveColor(buttonColor, iconBackground) }]}>
          <Icon name={icon} width={24} color="white" />
        </View>
      )}
      <Typography size="xs" weight="medium" letterSpacing={-0.24} style={styles.title}>
        {title}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { width: 60, alignItems: 'center', gap: presets[1] },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    overflow: 'hidden',
  },
  title: { textAlign: 'center' },
});
