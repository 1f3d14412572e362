/*
 * Draws a bordered card for one piece of advice, with a small picture that carries a tick or a
 * cross. `kind` picks a row of KINDS, which supplies colours and icon, while the shared styles
 * hold the measurements. Optional children follow below the row, inside the same card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { Disc } from '../../layout/Disc';
import { presets } from '../../presets';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { GuideObject } from './GuideObject';
import { ObjectRow } from './ObjectRow';

/**
 * `as const` keeps the icons as literal names. A new key here is accepted as a `kind` at once. The
 * red card's border matches its background, so no outline shows, yet both kinds keep the same
 * size.
 */
const KINDS = {
  do: {
    card: { borderColor: colors['border-secondary'] },
    ground: colors['green-100'],
    mark: colors['green-500'],
    icon: 'check',
  },
  dont: {
    card: { borderColor: colors['red-100'], backgroundColor: colors['red-100'] },
    ground: colors['background-elevated'],
    mark: colors['red-500'],
    icon: 'x',
  },
} as const;

type Props = {
  kind: keyof typeof KINDS;
  object: number;
  title: string;
  body: string;
  children?: ReactNode;
};

/** One thing to do or to leave, with a little model of it. */
export function AdviceCard({ kind, object, title, body, children }: Props) {
  const { card, ground, mark, icon } = KINDS[kind];

  return (
    <View style={[styles.card, card]}>
      <ObjectRow title={title} body={body}>
        <View style={[styles.ground, { backgroundColor: ground }]}>
          <GuideObject source={object} size={60} />
          <Disc side={24} style={[styles.mark, { backgroundColor: mark }]}>
            <Icon name={icon} width={12} color="white" />
          </Disc>
        </View>
      </ObjectRow>
      {children}
    </View>
  );
}

/**
 * The 24 wide mark hangs 6 outside the 76 square, so 18 of it lies over the corner.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    borderWidth: 1,
  },
  ground: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
  },
  mark: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    borderWidth: 2,
    borderColor: colors['background-primary'],
  },
});
