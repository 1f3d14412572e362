/*
 * Presents the listing's passes as cards in a modal sheet that the owner opens through `sheetRef`.
 * An unlock press goes to `useUnlockPass`, which either calls back with the pass, whereupon the
 * sheet is dismissed and the pass handed to the owner, or brings up the under-age sheet through
 * the ref it returned. The open state is not kept here but reported to the owner as the sheet
 * moves.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, IconButton, LinearGradient, presets, Typography } from 'korvane';
import { type RefObject, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  BottomSheet,
  type BottomSheetProps,
  horizontalSpacing,
  moderateScale,
  type SheetHandle,
} from '@/components';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { ListingPassCard } from '@/domain/booking-entry/pass-sale/ListingPassCard';
import { PassUnderAgeSheet } from '@/domain/booking-entry/pass-sale/PassUnderAgeSheet';
import { useUnlockPass } from '@/domain/booking-entry/pass-sale/useUnlockPass';
import type { ListingDetail } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';

type Props = {
  /**
   * Belongs to the owner, who presents the sheet with it; the code here uses it only to dismiss.
   */
  sheetRef: RefObject<SheetHandle | null>;
  availablePasses: readonly ListingPass[];
  listing: ListingDetail['listing'];
  /**
   * One closing can be reported twice, by the index change and by the dismissal, so a handler
   * should store the value rather than toggle on it.
   */
  onOpenChange?(isOpen: boolean): void;
  onSheetAnimate: BottomSheetProps['onAnimate'];
  onUnlockPass(pass: ListingPass): void;
  footerComponent: BottomSheetProps['footerComponent'];
};

/** All passes of the listing, over its page. */
export function ListingPoolPassesBrowseSheet({
  sheetRef,
  availablePasses,
  listing,
  onOpenChange,
  onSheetAnimate,
  onUnlockPass,
  footerComponent,
}: Props) {
  // `NARROW` is declared further down the module, which works because it is read at render time,
  // after the whole module has run. A width of 359 gets the medium title, 360 the large one.
  const { width } = useWindowDimensions();
  // The sheet is told to go before the owner hears of the pass, so that whatever the owner opens
  // next does not end up beneath it.
  const { unlockPass, underAgeSheet } = useUnlockPass((pass) => {
    sheetRef.current?.dismiss();
    onUnlockPass(pass);
  });

  // The sheet would lie over a screen that has opened from here, such as the sign-in.
  const isPageShown = useIsScreenFocused();
  // Losing focus dismisses the sheet, but regaining it does not bring the sheet back; the owner
  // has to present it again.
  useEffect(() => {
    if (!isPageShown) sheetRef.current?.dismiss();
  }, [isPageShown, sheetRef]);

  // The index is 0 or more at a snap point and -1 when closed, hence `index >= 0` for open. A card
  // is as wide as the window less both side margins: were the margin 20, a window of 390 would
  // give 350. The floor of 0 prevents a negative width. The under-age sheet is a sibling, not a
  // child, so it can still show after this sheet's content has gone.
  return (
    <>
      <BottomSheet
        isModal
        rawContent
        forwardRef={sheetRef}
        snapPoints={['92%']}
        backdropBehavior="close"
        accessibilityLabel="Monthly passes"
        style={styles.sheet}
        footerComponent={footerComponent}
        onChange={(index) => onOpenChange?.(index >= 0)}
        onAnimate={onSheetAnimate}
        onDismiss={() => onOpenChange?.(false)}
      >
        <LinearGradient
          colors={[colors['accent-50'], colors['accent-100']]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.ground}
        >
          <View style={styles.header}>
            <IconButton
              icon="x"
              size="xs"
              accessibilityLabel="Close"
              onPress={() => sheetRef.current?.dismiss()}
            />
          </View>
          <BottomSheetScrollView
            enableFooterMarginAdjustment
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <View style={styles.words}>
              <Typography
                role="heading"
                variant="title"
                size={width < NARROW ? 'md' : 'lg'}
                weight="extrabold"
                style={styles.centred}
              >
                {'Escape more & pay less\nwith a Vedu Zivu.'}
              </Typography>
              <Typography color="text-secondary" style={[styles.centred, styles.subtitle]}>
                Select a monthly pass, unlock your hours, cancel anytime.
              </Typography>
            </View>
            {listing?.id &&
              availablePasses.map((pass) => (
                <View key={pass.id} style={{ width: Math.max(0, width - 2 * horizontalSpacing.midLarge) }}>
                  <ListingPassCard pass={pass} listing={listing} onUnlock={unlockPass} />
                </View>
              ))}
          </BottomSheetScrollView>
        </LinearGradient>
      </BottomSheet>
      {listing?.id && <PassUnderAgeSheet sheetRef={underAgeSheet} listing={listing} />}
    </>
  );
}

/** Below it, the title's first line would not fit in large type. */
const NARROW = 360;

const CORNER = moderateScale(32);
/**
 * Shared by the sheet and the gradient inside it, so that both are clipped to the same curve.
 */
const corners = { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER } as const;

const styles = StyleSheet.create({
  sheet: { ...corners, overflow: 'hidden' },
  ground: { ...corners, flex: 1, overflow: 'hidden' },
  header: {
    height: moderateScale(44),
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  content: { alignItems: 'center', gap: presets[5], paddingBottom: presets[5] },
  words: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  centred: { textAlign: 'center' },
  // Breaks into two even lines.
  subtitle: { alignSelf: 'center', maxWidth: 300 },
});
