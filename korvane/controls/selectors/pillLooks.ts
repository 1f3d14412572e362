/*
 * Holds the styles of a pill for each variant, split into frame, icon, emoji and label, and one
 * frame for the selected state. The frames take border and padding from the same `edge` helper, so
 * that a selected frame can cover a look without moving its content.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { TypographyProps } from '../../text/Typography';
import { colors } from '../../tokens/colors';

export type PillVariant = 'default' | 'column' | 'centered-column';

/**
 * `iconSize` is a plain number because an icon takes its size as a prop; `icon` styles the space
 * around it and may be left out.
 */
type PillLook = {
  frame: ViewStyle;
  iconSize: number;
  icon?: ViewStyle;
  emoji: TextStyle;
  label: TypographyProps;
};

// The border is part of the inset, so nothing shifts when a pill gains one and a label fits a height of 52.
const edge = (borderWidth: number) => ({
  borderWidth,
  padding: 16 - borderWidth,
  borderColor: colors['border-primary'],
});

/**
 * The background is added after the edge, and a look that spreads this can still override any of
 * it.
 */
const outlined = { ...edge(1), backgroundColor: colors['background-primary'] };
// An emoji needs a taller line than the label; the margins give the difference back.
const smallEmoji = { fontSize: 20, lineHeight: 26, marginVertical: -3, marginRight: 10 };
/**
 * `flexShrink` lets a long label wrap beside an icon instead of pushing out of the row.
 */
const plainLabel: TypographyProps = { weight: 'medium', lineHeight: 20, style: { flexShrink: 1 } };

/**
 * Typed as a full record, so a new name in `PillVariant` does not compile until it has a look
 * here.
 */
export const PILL_LOOKS: Record<PillVariant, PillLook> = {
  default: {
    frame: {
      ...outlined,
      flexDirection: 'row',
      alignItems: 'center',
      height: 96,
      minHeight: 52,
      borderRadius: 8,
    },
    iconSize: 20,
    icon: { marginRight: 10 },
    emoji: smallEmoji,
    label: plainLabel,
  },
  column: {
    frame: { ...outlined, alignItems: 'flex-start', justifyContent: 'center', borderRadius: 12 },
    iconSize: 32,
    icon: { marginBottom: 8 },
    emoji: { ...smallEmoji, marginVertical: 0 },
    label: plainLabel,
  },
  'centered-column': {
    frame: {
      ...edge(0),
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      minHeight: 120,
      borderRadius: 16,
      backgroundColor: colors['neutralDark-900'],
    },
    iconSize: 36,
    emoji: { fontSize: 36, lineHeight: 38, textAlign: 'center' },
    label: { weight: 'semibold', lineHeight: 24, style: { textAlign: 'center' } },
  },
};

/**
 * Must come after a look's frame in a style list. Over "centered-column" it changes the border
 * from 0 to 1 and the padding from 16 to 15, and sizes, gap and corner radius stay those of the
 * look.
 */
export const selectedPill: ViewStyle = {
  ...edge(1),
  borderColor: colors['border-accent'],
  backgroundColor: colors['accent-50'],
};
