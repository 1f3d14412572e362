/*
 * Wraps its children in a vertical scroll view with the entry screen's shared spacing. Scrolling
 * sets a flag that colours the top border, and dragging is wired to dismiss the toast about saved
 * favourites.
 */
import { colors } from 'korvane';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { onListDrag } from '@/components';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import { entryStyles } from './entryLook';

/** A line parts it from the tabs once its content slides under them. */
export function EntryPage({ children }: { children: ReactNode }) {
  // An offset of exactly 0 counts as not scrolled, and so does the negative one while iOS bounces
  // at the top. Setting the value it already has costs no further render of the children.
  const [isScrolled, setIsScrolled] = useState(false);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
      style={[styles.page, isScrolled && styles.scrolled]}
      contentContainerStyle={entryStyles.page}
      {...onListDrag(dismissFavoritesSavedToastOnScroll)}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.transparent },
  scrolled: { borderTopColor: colors['border-secondary'] },
});
