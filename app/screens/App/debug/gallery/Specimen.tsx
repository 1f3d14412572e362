import { colors, presets, radius, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  /** Names the properties that give this look. */
  caption?: string;
  /** Side by side, wrapping. */
  row?: boolean;
  /** For what is meant to stand on deep water. */
  dark?: boolean;
  children: ReactNode;
};

export function Specimen({ caption, row, dark, children }: Props) {
  return (
    <View style={styles.specimen}>
      {!!caption && (
        <Typography size="xs" weight="semibold" color="text-tertiary">
          {caption}
        </Typography>
      )}
      <View style={[styles.stage, row && styles.row, dark && styles.dark]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { gap: presets[2] },
  stage: { gap: presets[2] },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dark: { padding: presets[3], borderRadius: radius.lg, backgroundColor: colors['dark-blue'] },
});
