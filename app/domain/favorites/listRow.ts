/*
 * Gives the cover sizes and the styles by which rows in a list of favourites line up: the cover
 * has its own fixed size, and the words take up the width that remains.
 */
import { presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';

export const LARGE_COVER = { width: moderateScale(120), height: moderateScale(100) };
export const SMALL_COVER = { width: moderateScale(95), height: moderateScale(75) };

/** What a list's row shares with the rows that stand among them. */
export const listRow = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.md,
  },
  cover: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: radius.md },
  words: { flex: 1 },
});
