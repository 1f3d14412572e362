/*
 * Draws the tinted box that the lifeguard and monitor panels share. A single prop, `action`, sets
 * the whole layout: with it come a badge and a button, without it everything is centred. The
 * component keeps no state, and `isBusy` comes from whoever handles the press.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, LagunexSvg } from '@/components';
import { NewBadge } from './NewBadge';

type ServicePanelProps = {
  icon: 'Lifebuoy' | 'LifeMonitor';
  title: string;
  text: string;
  /** Without one, somebody is booked and introduced. */
  action?: { label: string; onPress(): void; isBusy?: boolean };
};

export function ServicePanel({ icon, title, text, action }: ServicePanelProps) {
  // `alignItems` on the panel centres the blocks, but the lines of a wrapped text need `textAlign`
  // of their own.
  const words = action ? undefined : styles.centredWords;
  // The button has its own `aria-label` because dots replace the visible label while it is busy,
  // and it would otherwise lose its name.
  return (
    <View style={[styles.panel, !action && styles.centred]}>
      <LagunexSvg icon={icon} width={45} height={45} />
      <View style={styles.titleRow}>
        <Text role="heading" preset="headline" weight="bold" style={[styles.title, words]}>
          {title}
        </Text>
        {action && <NewBadge />}
      </View>
      <Text preset="subheadline" weight="medium" color="secondary" style={words}>
        {text}
      </Text>
      {action && (
        <Touchable
          aria-label={action.label}
          aria-busy={action.isBusy}
          onPress={action.onPress}
          style={styles.button}
        >
          {action.isBusy ? (
            <DotsLoader size={6} />
          ) : (
            <Text preset="subheadline" weight="semibold" style={styles.label}>
              {action.label}
            </Text>
          )}
        </Touchable>
      )}
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the badge out of the row.
 */
const styles = StyleSheet.create({
  panel: {
    gap: presets[2],
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: colors['accent-100'],
    backgroundColor: colors['accent-100'],
  },
  centred: { alignItems: 'center' },
  centredWords: { textAlign: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
  button: {
    minHeight: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: presets[2],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['dark-gray'],
  },
  label: { color: colors['text-secondary'] },
});
