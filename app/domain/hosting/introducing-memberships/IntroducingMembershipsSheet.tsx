/*
 * Puts the slides on passes into a modal bottom sheet, inside a navigator with a single screen.
 * The caller's ref opens and closes the sheet, while a second ref reaches into the slides, so that
 * a request to close can first step back through them.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { type RefObject, useRef } from 'react';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetNavigation } from '@/components/sheet/parts/SheetNavigation';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { MembershipSwiper, type MembershipSwiperProps } from './MembershipSwiper';
import type { ScreenSwiperHandle } from './ScreenSwiper';

/**
 * The two omitted props are supplied by the sheet itself; the others go on to the swiper
 * unchanged.
 */
type Props = Omit<MembershipSwiperProps, 'slidesRef' | 'onClose'> & {
  sheetRef: RefObject<SheetHandle | null>;
  /** The sheet has gone. */
  onDismiss?(): void;
};

/**
 * Created once for the module. Within the component, each render would make a new navigator and
 * mount the slides afresh.
 */
const Stack = createStackNavigator<{ MembershipSwiper: undefined }>();
const HEIGHT = ['90%'];

/** Three slides on passes for hosts, the last of which leads to setting them up. */
export function IntroducingMembershipsSheet({ sheetRef, onDismiss, ...rest }: Props) {
  const slides = useRef<ScreenSwiperHandle>(null);
  const close = () => sheetRef.current?.dismiss();

  return (
    <BottomSheet
      forwardRef={sheetRef}
      isModal
      rawContent
      accessibilityLabel="About passes"
      snapPoints={HEIGHT}
      backdropBehavior="close"
      // The slides take every drag.
      enableContentPanningGesture={false}
      onRequestClose={() => {
        // From the third slide, two requests lead back to the first and the next one closes.
        // Slides that are not mounted give undefined, which closes at once.
        if (!slides.current?.goBack()) close();
      }}
      onClose={onDismiss}
    >
      <SheetNavigation>
        <Stack.Navigator {...sheetStackDefaults}>
          <Stack.Screen name="MembershipSwiper">
            {() => <MembershipSwiper {...rest} slidesRef={slides} onClose={close} />}
          </Stack.Screen>
        </Stack.Navigator>
      </SheetNavigation>
    </BottomSheet>
  );
}
