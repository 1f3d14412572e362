import { colors } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pickPreset } from '@/components/text/pickPreset';
import { type ButtonPreset, viewPresets } from './buttonPresets';
import { dimColor } from './dimColor';

export function getBodyStyle(preset: ButtonPreset | undefined, style: StyleProp<ViewStyle>, dimmed: boolean) {
  const { height, alignSelf, ...look } = pickPreset(viewPresets, preset, 'fullWidthPrimary');
  const own = StyleSheet.flatten(style) ?? {};
  // All but the round ones grow with what they hold: large type, a second line, a picture.
  const isFixed = typeof look.width === 'number' || own.height !== undefined;
  const body: ViewStyle = {
    ...look,
    ...(isFixed ? { height } : { minHeight: height }),
    // Stretching a button of a given width would only pull it to the left of a centred column.
    ...(own.width === undefined && { alignSelf }),
    ...own,
  };
  if (!dimmed) return body;

  const fill = look.backgroundColor === colors.transparent ? own.backgroundColor : look.backgroundColor;
  return {
    ...body,
    backgroundColor: dimColor(fill ?? colors.transparent),
    borderColor: body.borderColor && dimColor(body.borderColor),
  };
}
