/*
 * Draws the subscription toast: a check mark, two texts and a close button.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Check } from '@/components/icon/Check';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { Spacer } from '@/components/primitives/Spacer';
import { moderateScale } from '@/components/theme/scaling';
import { verticalSpacing } from '@/components/theme/spacing';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

type Props = ToastDrawingProps<'subscriptionSuccess'>;

/**
 * Closing belongs to whoever sent the request: the button and Escape both call its `onClose` and
 * not the host's `hide`. Without `onClose` they do nothing, and the toast stays until it is hidden
 * in another way.
 */
export function SubscriptionSuccess({ text1, text2, props: { color, onClose } = {}, isVisible }: Props) {
  return (
    <ToastCard message={[text1, text2].filter(Boolean).join('\n')} isVisible={isVisible} onEscape={onClose}>
      <View aria-hidden style={styles.mark}>
        <Check fill={color ?? ''} width={24} height={24} />
      </View>
      <View style={styles.texts}>
        <Text>{text1}</Text>
        <Spacer height={verticalSpacing.tiny} />
        <Text color="secondary">{text2}</Text>
      </View>
      <OutlineGlyphIcon
        name="close"
        size={moderateScale(12)}
        onPress={() => onClose?.()}
        style={styles.close}
      />
    </ToastCard>
  );
}

/**
 * The mark keeps to the top while the rest of the row is centred. The padding gives the 12-point
 * cross a larger area to press.
 */
const styles = StyleSheet.create({
  mark: { alignSelf: 'flex-start' },
  texts: { flex: 1 },
  close: { padding: presets[1] },
});
