/*
 * Draws one bold line on an accent-coloured card, for favourites both saved and removed.
 */
import { colors, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { moderateScale } from '@/components/theme/scaling';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

export function FavoritesSuccess({ text1, isVisible }: ToastDrawingProps) {
  // The margin is added to the host's own bottom offset. An inset of 34 lifts the card by a
  // further 51, and one of 0 adds nothing.
  const { bottom } = useSafeAreaInsets();

  return (
    <ToastCard
      wide
      message={text1}
      isVisible={isVisible}
      style={[styles.card, { marginBottom: bottom * 1.5 }]}
    >
      <Text weight="bold" color="white" style={styles.text}>
        {text1}
      </Text>
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: moderateScale(16), backgroundColor: colors['background-accent'] },
  text: { flex: 1 },
});
