/*
 * Draws the toast after a save in one of two forms, chosen by the number of lists: several get a
 * plain confirmation, a single one its cover, its name and a "Change" link. Pressing the link
 * hides the toast first and calls `onChange` a frame later, so whatever that opens does not meet
 * the toast.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { moderateScale } from '@/components/theme/scaling';
import { ToastCard } from '@/components/toast/ToastCard';
import type { ToastDrawingProps } from '@/components/toast/ToastDrawingProps';

const SAVED_TO_SEVERAL = 'Favorite added to multiple lists';
const COVER_SIZE = 52;

/** The toast that says where a listing went. A single list is named, with a way to choose another. */
export function FavoritesSaved({ props = {}, isVisible, hide }: ToastDrawingProps<'favoritesSaved'>) {
  // Every prop may be missing: without a list nothing is drawn, and without `onChange` the link
  // merely hides the toast.
  const { list = [], fromPlp, onChange } = props;
  const { bottom } = useSafeAreaInsets();
  const [first] = list;
  if (!first) return null;

  // With a bottom inset of 34 the margin is 34 when `fromPlp` is set and 51 otherwise. Without an
  // inset it is 0 in both cases.
  const card = [styles.card, { marginBottom: bottom * (fromPlp ? 1 : 1.5) }];

  if (list.length > 1) {
    return (
      <ToastCard wide message={SAVED_TO_SEVERAL} isVisible={isVisible} style={[card, styles.blue]}>
        <Text weight="bold" color="white" style={[styles.text, styles.centred]}>
          {SAVED_TO_SEVERAL}
        </Text>
        <LagunexSvg icon="HeartFilled" color={colors.white} width={24} height={24} />
      </ToastCard>
    );
  }

  // The order matters: calling `onChange` straight away could open a sheet while the toast is
  // still up.
  const change = () => {
    hide();
    requestAnimationFrame(() => onChange?.());
  };

  return (
    <ToastCard wide message={`Saved to ${first.name}`} isVisible={isVisible} onEscape={hide} style={card}>
      <View aria-hidden style={styles.cover}>
        {first.cover_image_url ? (
          <ResponsiveImage source={first.cover_image_url} containerStyle={styles.picture} />
        ) : (
          <LagunexSvg icon="HeartFilled" color={colors['accent-500']} width={24} height={24} />
        )}
      </View>
      <Text numberOfLines={2} style={styles.text}>
        Saved to <Text weight="bold">{first.name}</Text>
      </Text>
      <Touchable hitSlop={8} onPress={change} style={styles.link}>
        <Text weight="bold" style={styles.underlined}>
          Change
        </Text>
      </Touchable>
    </ToastCard>
  );
}

/**
 * `minWidth: 0` lets a long name shrink and wrap instead of pushing the link out of the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: moderateScale(16) },
  blue: { backgroundColor: colors['background-accent'] },
  text: { flex: 1, minWidth: 0 },
  centred: { textAlign: 'center' },
  cover: {
    width: COVER_SIZE,
    height: COVER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -presets[1],
    overflow: 'hidden',
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
  picture: { width: COVER_SIZE, height: COVER_SIZE },
  link: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
