import { colors, presets } from 'korvane';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

/** The buttons of a screen or a sheet, under a line that sets them apart from what scrolls. */
export const LinedFooter = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.footer, style]} />
);

const styles = StyleSheet.create({
  footer: {
    gap: presets[2],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
  },
});
