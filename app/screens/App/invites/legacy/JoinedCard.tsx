import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { color, OutlineGlyphIcon, SkeletonLoader } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';

type Props = {
  Drawing: ComponentType<SvgProps>;
  noun: 'friend' | 'host';
  /** None until it is known, which a failure can delay. */
  count?: number;
  loading: boolean;
  isDark?: boolean;
  onPress(): void;
};

/** How many have joined, and the way to see who. */
export function JoinedCard({ Drawing, noun, count, loading, isDark = false, onPress }: Props) {
  const { refresh } = useInvitesProvider();
  const isUnknown = count === undefined;
  const ink = isDark ? 'white' : 'primary';

  return (
    <Touchable
      pressedOpacity={0.7}
      disabled={isUnknown && loading}
      onPress={isUnknown ? refresh : onPress}
      style={[styles.card, isDark && styles.dark]}
    >
      <View aria-hidden>
        <Drawing width={96} height={72} />
      </View>
      {isUnknown && loading ? (
        <SkeletonLoader width={110} height={16} style={styles.skeleton} />
      ) : (
        <CentredText weight="bold" color={ink}>
          {isUnknown ? `Your ${noun}s didn't load` : `${count} ${noun}${count === 1 ? '' : 's'} joined`}
        </CentredText>
      )}
      <View style={styles.way}>
        <Text preset="subheadline-small" weight="semibold" color={isDark ? 'white' : 'text-accent'}>
          {isUnknown && !loading ? 'Try again' : 'View invites'}
        </Text>
        <OutlineGlyphIcon
          name="right"
          size={14}
          color={isDark ? color.palette.brightTurquoise : color.palette.ctaBlue}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  dark: { backgroundColor: colors['accent-900'] },
  skeleton: { marginVertical: 3, borderRadius: radius.sm },
  way: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
