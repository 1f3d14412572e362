/*
 * Draws a top bar with a close or back button on the left and an optional centred title. A press
 * runs customBackAction if given and otherwise goes back, whichever glyph is shown. The top inset
 * is padding on the row, so its white background reaches under the status bar.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing } from '@/components';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { GLYPH_LABELS, GLYPHS, NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';

export type AuthenticationHeaderProps = {
  title?: string;
  left?: 'Close' | 'Back' | 'None';
  /** Takes the place of going back. */
  customBackAction?(): void;
};

export function AuthenticationHeader({ title, left = 'Close', customBackAction }: AuthenticationHeaderProps) {
  const navigation = useNavigation();
  const paddingTop = useSafeAreaInsets().top;

  // With no screen to go back to, the press does nothing.
  const goBack = () => navigation.canGoBack() && navigation.goBack();

  return (
    <View style={[styles.row, { paddingTop }, !!title && styles.ruled]}>
      <View style={styles.side}>
        {left !== 'None' && (
          <HeaderButton
            aria-label={GLYPH_LABELS[GLYPHS[left]]}
            onPress={() => (customBackAction ?? goBack)()}
          >
            <NavGlyph name={GLYPHS[left]} />
          </HeaderButton>
        )}
      </View>
      <View style={styles.middle}>
        {!!title && (
          <Text role="heading" preset="headline" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The side takes 20% and the middle 60%, which leaves 20% free on the right and centres the title:
 * 78, 234 and 78 points at a width of 390. The side keeps its place even when left is None.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.white },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: colors['border-secondary'] },
  side: {
    width: '20%',
    minHeight: 60,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: horizontalSpacing.midLarge,
    overflow: 'hidden',
  },
  middle: { width: '60%', justifyContent: 'center' },
  title: { textAlign: 'center' },
});
