/*
 * Draws a white, framed pill with one line of text, which shrinks to fit the given width instead
 * of wrapping.
 */
import { colors, presets, shadows, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { text: string; width: number; height?: number };

/** A slider's thumb with its value written on it. */
export function FilterSliderMarker({ text, width, height = 44 }: Props) {
  return (
    <View style={[styles.marker, { width, height }]}>
      <Typography weight="semibold" color="text-primary" numberOfLines={1} adjustsFontSizeToFit>
        {text}
      </Typography>
    </View>
  );
}

/**
 * A radius of 22 is half the default height of 44, which makes the ends fully round. A taller
 * marker would get straight sides.
 */
const styles = StyleSheet.create({
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: presets[1],
    borderWidth: 2,
    borderRadius: 22,
    borderColor: colors['text-primary'],
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
