/*
 * Draws a button that opens a 360 tour in the web view screen and then reports the press to
 * analytics. Without an address it draws nothing, so a parent can place it without checking first.
 * Apart from `style`, the other props only go into the event.
 */
import { colors, Spacer, shadows, Text, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import type { GlobalListingType, UserPressed360TourEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import TourMark from './tour-360.svg';

const MARK = 20;

type Tour360ButtonProps = {
  /** Nothing is drawn without it. */
  tour360URL: string | null | undefined;
  enteredFrom: UserPressed360TourEnteredFrom;
  listingId: string | number;
  /** As `listingUtils.mapListingTypeToTrackingProperty` gives it. */
  listingType: GlobalListingType;
  style?: StyleProp<ViewStyle>;
};

export function Tour360Button({
  tour360URL,
  enteredFrom,
  listingId,
  listingType,
  style,
}: Tour360ButtonProps) {
  // The hook has to run before the early return, since React needs the same hooks at each render,
  // also when the address arrives later.
  const navigation = useAppNavigation();
  // An empty string counts as no address, just like null.
  if (!tour360URL) return null;

  const openTour = () => {
    navigation.navigate('WebViewComponent', { url: tour360URL });
    // Without a client the event is dropped, but by then the tour has been opened, so the press
    // still does its work.
    SegmentService.client?.userPressed360Tour({ enteredFrom, listingId, globalListingType: listingType });
  };

  // `drawnHeight` is the mark plus the padding above and below it: a padding of 8 would make 20 +
  // 16 = 36. It must change along with `paddingVertical` in the styles.
  return (
    <Touchable
      drawnHeight={MARK + 2 * verticalSpacing.small}
      style={[styles.button, style]}
      onPress={openTour}
    >
      <TourMark aria-hidden width={MARK} height={MARK} color={colors['accent-500']} />
      <Spacer width={2} />
      <Text preset="subheadline" weight="semibold">
        360 Tour
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: horizontalSpacing.small,
    paddingVertical: verticalSpacing.small,
    borderRadius: moderateScale(8),
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
