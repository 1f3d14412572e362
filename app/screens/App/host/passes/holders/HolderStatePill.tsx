/*
 * Shows a small coloured label for a guest pass that is expired, canceled or legacy, and nothing
 * for any other.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { GuestPassState } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';

type Standing = Pick<GuestPass, 'state' | 'isActive' | 'isLegacy'>;

/**
 * The first match wins, so the order matters. A paid legacy pass that no longer runs reads
 * "Expired", and a canceled legacy pass reads "Canceled"; the legacy label is left for passes that
 * neither of these fits. Undefined means there is nothing worth saying, and the pill is then not
 * drawn at all.
 */
function describe({ state, isActive, isLegacy }: Standing) {
  if (state === GuestPassState.PAID && !isActive)
    return {
      text: 'Expired',
      color: colors['text-secondary'],
      backgroundColor: colors['background-tertiary'],
    };
  if (state === GuestPassState.CANCELED)
    return { text: 'Canceled', color: colors['text-danger'], backgroundColor: colors['red-100'] };
  if (isLegacy)
    return { text: 'Legacy Pass', color: colors['green-800'], backgroundColor: colors['green-100'] };
  return undefined;
}

/** Beside a holder's name, where there is more to say than that they hold the pass. */
export function HolderStatePill({ guestPass }: { guestPass: Standing }) {
  const look = describe(guestPass);
  if (!look) return null;
  const { text, color, backgroundColor } = look;

  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Text preset="caption" weight="bold" style={{ color }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1],
    borderRadius: radius.full,
  },
});
