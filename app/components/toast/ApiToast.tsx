/*
 * Draws the outcome of a request to the server as a card filled with one colour, red for a failure
 * and green for a success. The two exported kinds only choose fill and glyph, and `ApiToast` lays
 * out both.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { OutlineGlyphIcon, type OutlineGlyphName } from '@/components/icon/OutlineGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

export function ApiError(toast: ToastDrawingProps) {
  return <ApiToast {...toast} fill={colors['red-500']} glyph="exclamationcircleo" />;
}

export function ApiSuccess(toast: ToastDrawingProps) {
  return <ApiToast {...toast} fill={colors['green-500']} glyph="checkcircle" />;
}

type Props = ToastDrawingProps & { fill: string; glyph: OutlineGlyphName };

/**
 * `text1` is required for a card: without it the message is empty and `ToastCard` draws nothing,
 * even when `text2` is there. With both, the spoken message is the two joined by a line break.
 */
function ApiToast({ text1, text2, isVisible, fill, glyph }: Props) {
  return (
    <ToastCard
      message={text1 && [text1, text2].filter(Boolean).join('\n')}
      isVisible={isVisible}
      style={{ backgroundColor: fill }}
    >
      <OutlineGlyphIcon name={glyph} size={moderateScale(24)} color={colors.white} />
      <View style={styles.text}>
        <Text weight="semibold" color="white">
          {text1}
        </Text>
        {!!text2 && (
          <Text preset="subheadline" color="white">
            {text2}
          </Text>
        )}
      </View>
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
