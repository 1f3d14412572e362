/*
 * Draws the share button of a list's header and, where the caller passes a handler for it, one for
 * more actions. Both go through Disc, which sets a small drawn circle in a larger area for the
 * touch.
 */
import { MIN_TARGET, presets, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { HeaderDisc } from '@/components/frames/HeaderDisc';

const DISC = 36;
const ICON = 20;

type Props = {
  disabled: boolean;
  onShare(): void;
  /** Only for those who may do more. */
  onMore?(): void;
};

/**
 * The presence of onMore is the whole permission check here; the caller decides who gets it. Both
 * buttons share one disabled flag.
 */
export const HeaderButtons = ({ disabled, onShare, onMore }: Props) => (
  <View style={styles.row}>
    <Disc icon="Share" label="Share" disabled={disabled} onPress={onShare} />
    {onMore && <Disc icon="ThreeDots" label="More actions" disabled={disabled} onPress={onMore} />}
  </View>
);

type DiscProps = { icon: IconName; label: string; disabled: boolean; onPress(): void };

/**
 * The label speaks for the icon, which has no text.
 */
const Disc = ({ icon, label, disabled, onPress }: DiscProps) => (
  <Touchable aria-label={label} disabled={disabled} onPress={onPress} style={styles.target}>
    <HeaderDisc size={DISC}>
      <LagunexSvg icon={icon} width={ICON} height={ICON} />
    </HeaderDisc>
  </Touchable>
);

const styles = StyleSheet.create({
  // The discs, not their targets, end at the screen's margin.
  row: { flexDirection: 'row', gap: presets[1], marginRight: (DISC - MIN_TARGET) / 2 },
  target: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
