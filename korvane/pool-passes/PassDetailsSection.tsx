/*
 * Draws a framed section of a pass's details: a header row with an icon, a heading and an optional
 * chevron, and a body below it. It keeps no state and handles no press, so whoever uses it decides
 * both what the chevron shows and whether there is a body.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';

/**
 * The frame's gap lies between header and body, so it takes no room when the body is left out.
 */
const VARIANTS = {
  desktop: {
    iconSize: 24,
    chevronSize: 24,
    title: { size: 'md' },
    frame: {
      gap: 40,
      padding: 36,
      borderRadius: 24,
      borderWidth: 1,
      borderColor: colors['border-primary'],
      boxShadow: `0 4px 14px ${colors['blackAlpha-5']}`,
    },
  },
  mobile: {
    iconSize: 18,
    chevronSize: 17,
    title: { size: 'sm', letterSpacing: -0.3 },
    frame: { gap: 20, padding: 18, borderRadius: 20, boxShadow: `0 4px 8px ${colors['blackAlpha-8']}` },
  },
} as const;

export type PassDetailsSectionProps = {
  icon: IconName;
  title?: string;
  /** Only turns the chevron: to close a section, give it no children. */
  open?: boolean;
  variant?: keyof typeof VARIANTS;
  children?: ReactNode;
};

/**
 * Leaving `open` out differs from `false`: without it there is no chevron, while `false` draws the
 * closed one. Falsy children drop the body's wrapper too, so that no empty view claims the gap.
 */
export function PassDetailsSection({
  icon,
  title,
  open,
  variant = 'desktop',
  children,
}: PassDetailsSectionProps) {
  const look = VARIANTS[variant];

  return (
    <View style={[styles.section, look.frame]}>
      <View style={styles.header}>
        <Icon name={icon} width={look.iconSize} color="secondary" />
        <Typography
          role="heading"
          variant="title"
          weight="bold"
          lineHeight={36}
          {...look.title}
          style={styles.title}
        >
          {title}
        </Typography>
        {open !== undefined && (
          <Icon
            name={open ? 'chevron-selector-vertical-open' : 'chevron-selector-vertical-closed'}
            width={look.chevronSize}
            color="secondary"
          />
        )}
      </View>
      {!!children && <View>{children}</View>}
    </View>
  );
}

/**
 * The title takes the spare width, which holds the chevron at the far edge.
 */
const styles = StyleSheet.create({
  section: { width: '100%', backgroundColor: colors['background-elevated'] },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
