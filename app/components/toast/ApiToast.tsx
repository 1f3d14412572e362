import { colors, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { OutlineGlyphIcon, type OutlineGlyphName } from '@/components/icon/OutlineGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

export function ApiError(toast: ToastDrawingProps) {
  return <ApiToast {...toast} fill={colors.red} glyph="exclamationcircleo" />;
}

export function ApiSuccess(toast: ToastDrawingProps) {
  return <ApiToast {...toast} fill={colors.green} glyph="checkcircle" />;
}

type Props = ToastDrawingProps & { fill: string; glyph: OutlineGlyphName };

function ApiToast({ text1, isVisible, fill, glyph }: Props) {
  return (
    <ToastCard message={text1} isVisible={isVisible} style={{ backgroundColor: fill }}>
      <OutlineGlyphIcon name={glyph} size={moderateScale(24)} color={colors.white} />
      <Text weight="semibold" color="white" style={styles.text}>
        {text1}
      </Text>
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
