/*
 * Holds the styles of a text field as one table, looked up by preset, then by part (row, input or
 * adornment), then by state. `TextField` lays the styles of the states in force over each other,
 * starting with `base`, so another state needs to hold only what it changes. The values are built
 * from the theme once, when the module loads.
 */
import { colors } from 'korvane';
import type { TextStyle, ViewStyle } from 'react-native';
import { presets } from '@/components/text/textPresets';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

/**
 * Each name needs an entry in `viewPresets`, or the `Record` type there fails to compile.
 */
export type TextFieldPreset = 'default' | 'outlined' | 'filledSoft' | 'rounded';

/**
 * Several can hold at once; which one wins is decided by the order in which `TextField` lists
 * them.
 */
export type FieldState = 'base' | 'selected' | 'error' | 'disabled';

/**
 * Partial, since a part may look the same in several states.
 */
type ByState<Style> = Partial<Record<FieldState, Style>>;

type Look = { container: ByState<ViewStyle>; input?: ByState<TextStyle>; adornment?: ByState<ViewStyle> };

/**
 * A `selected` entry for the container does double duty: it styles the focused row and makes
 * `TextField` leave out the focus ring. `default` has one and changes its underline; the other
 * looks get the ring.
 */
export const viewPresets: Record<TextFieldPreset, Look> = {
  default: {
    container: {
      base: {
        borderBottomWidth: 1,
        borderBottomColor: colors['border-secondary'],
        paddingBottom: verticalSpacing.small,
        marginTop: verticalSpacing.tiny,
      },
      selected: { borderBottomColor: colors['border-inverse'] },
    },
  },
  outlined: {
    container: {
      base: {
        borderRadius: 10,
        borderWidth: 1,
        borderColor: colors['neutralLight-500'],
        paddingHorizontal: horizontalSpacing.small + horizontalSpacing.tiny,
        paddingVertical: verticalSpacing.small,
        marginTop: verticalSpacing.small + verticalSpacing.tiny,
      },
    },
    input: { base: { fontSize: presets.h5.fontSize, alignSelf: 'stretch' } },
  },
  filledSoft: {
    container: {
      base: {
        backgroundColor: colors['gray-3'],
        borderRadius: 8,
        paddingVertical: verticalSpacing.medium,
        paddingHorizontal: horizontalSpacing.large,
      },
    },
  },
  rounded: {
    container: {
      base: {
        borderWidth: 1,
        borderColor: colors['border-secondary'],
        borderRadius: moderateScale(30),
        paddingHorizontal: horizontalSpacing.tiny,
        overflow: 'hidden',
      },
      disabled: { opacity: 0.4 },
    },
    // Shared evenly, so that the text stands level with the adornment.
    input: { base: { paddingVertical: (verticalSpacing.medium + verticalSpacing.small) / 2 } },
    adornment: {
      base: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: horizontalSpacing.small },
    },
  },
};
