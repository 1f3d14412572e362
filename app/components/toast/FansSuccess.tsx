/*
 * Confirms that a promo code went out to fans, with a title, a line built from the number of them,
 * and a picture. The title and line are also the spoken message, and the picture is hidden from
 * screen readers.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Fans from '@/assets/illustrations/fans-success.svg';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

const TITLE = 'Fans message sent';

export function FansSuccess({ props, isVisible }: ToastDrawingProps<'fansSuccess'>) {
  // A missing total reads as 0.
  const line = `You sent a promo code to ${props?.total ?? 0} Fans via chat and email.`;

  return (
    <ToastCard wide message={`${TITLE}\n${line}`} isVisible={isVisible} style={styles.card}>
      <View style={styles.texts}>
        <Text preset="subheadline" weight="bold">
          {TITLE}
        </Text>
        <Text preset="caption">{line}</Text>
      </View>
      <Fans aria-hidden width={70} height={63} />
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, borderWidth: 1, borderColor: colors['gray-3'] },
  texts: { flex: 1 },
});
