/*
 * Lays out the card that the set-up and manage cards share: a head with name and icon, the
 * caller's content, and a bar along the foot. Whether `onPress` is given decides the rest: with it
 * the bar is a button, without it the bar is a plain view and the card is faded.
 */
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';

type Props = {
  passType: TypedPassType;
  name: string;
  /** Along the card's foot. */
  action: string;
  /** Without it, the card is faded and only tells. */
  onPress?(): void;
  /**
   * Shown over the name, in the same column; the manage card puts its state pill here.
   */
  above?: ReactNode;
  children: ReactNode;
};

/** A typed pass on a white card. */
export function PassCardFrame({ passType, name, action, onPress, above, children }: Props) {
  // Shared by both kinds of bar. The button's aria-label adds the pass's name, which tells the
  // buttons of several cards apart.
  const label = (
    <Text weight="bold" color="white">
      {action}
    </Text>
  );

  return (
    <View style={[styles.card, !onPress && styles.faded]}>
      <View style={styles.content}>
        <View style={styles.head}>
          <View style={styles.title}>
            {above}
            <Text role="heading" preset="title-4" weight="extrabold">
              {name}
            </Text>
          </View>
          <LagunexSvg icon={passTypeConfig[passType]?.icon} width={ICON} height={ICON} />
        </View>
        {children}
      </View>
      {onPress ? (
        <Touchable aria-label={`${action}: ${name}`} onPress={onPress} style={styles.bar}>
          {label}
        </Touchable>
      ) : (
        <View aria-hidden style={styles.bar}>
          {label}
        </View>
      )}
    </View>
  );
}

const ICON = 48;

/**
 * The card does not clip its content, so the bar has to round its own lower corners. The negative
 * offset keeps an outline inside the bar.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.lg, backgroundColor: colors.white, boxShadow: shadows.card },
  faded: { opacity: 0.5 },
  content: { gap: presets[2], padding: presets[3] },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  title: { flex: 1, gap: presets[2] },
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: presets[3],
    borderBottomLeftRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
    backgroundColor: colors['background-accent'],
    outlineOffset: -4,
  },
});
