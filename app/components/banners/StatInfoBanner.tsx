/*
 * Shows one line of text beside an icon, on a background picked by the variant. The view is a
 * polite live region, so a screen reader can announce changed text without interrupting.
 */
import { colors, Icon, type IconName, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

/**
 * `as const` keeps the literal names, so `colors[look.background]` is checked as a key of the
 * palette.
 */
const VARIANTS = {
  info: { icon: 'vexta-ai', iconColor: 'accent-500', text: 'text-accent', background: 'accent-50' },
  warning: {
    icon: 'vexta-ai-plain',
    iconColor: 'red-600',
    text: 'text-danger-on-danger',
    background: 'red-100',
  },
} as const;

type StatInfoBannerProps = {
  variant?: keyof typeof VARIANTS;
  text: string;
  /** Replaces the variant's own icon. */
  iconName?: IconName;
};

/** A line with a figure that helps to decide. */
export function StatInfoBanner({ variant = 'info', text, iconName }: StatInfoBannerProps) {
  // An `iconName` swaps the drawing alone; its colour still comes from here, so a warning's icon
  // stays red-600.
  const look = VARIANTS[variant];
  return (
    <View aria-live="polite" style={[styles.banner, { backgroundColor: colors[look.background] }]}>
      <Icon name={iconName ?? look.icon} color={look.iconColor} />
      <Typography size="sm" color={look.text} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    padding: 12,
    borderRadius: radius.md,
  },
  text: { flex: 1 },
});
