/*
 * Shows a modal sheet that holds a stack of two screens, the reasons first and the confirmation
 * second. The listing id enters as a prop and travels on as the initial param of the first screen,
 * so that step reads it from its route.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet, type SheetHandle } from '@/components';
import { SheetNavigation } from '@/components/sheet/parts/SheetNavigation';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { ReportListingReasons } from './ReportListingReasons';
import type { ReportRoutes } from './ReportRoutes';
import { ReportSuccessful } from './ReportSuccessful';

const Stack = createStackNavigator<ReportRoutes>();

/** Asks for the reason, then thanks. Neither a drag nor a press beside it closes it. */
export function ReportListingSheet({
  sheetRef,
  listingId,
}: {
  sheetRef: Ref<SheetHandle>;
  listingId: string;
}) {
  // A `Ref` may also be a callback, which has no `current`; the hook gives back a ref that the
  // close request below can read.
  const sheet = useSheetHandle(sheetRef);
  // Becomes padding under the content, so that the footer of a step stays clear of the home
  // indicator. It is 0 where the device has no such inset.
  const paddingBottom = useSafeAreaInsets().bottom;

  return (
    <CustomSheet
      sheetRef={sheet}
      isModal
      customContent
      customStyle={{ paddingBottom }}
      snapPoints={['93%']}
      handleComponent={null}
      enablePanDownToClose={false}
      backdropBehavior="none"
      accessibilityLabel="Report listing"
      // There is no step to go back to: a sent report stays sent.
      onRequestClose={() => sheet.current?.dismiss()}
    >
      <SheetNavigation>
        <Stack.Navigator {...sheetStackDefaults} initialRouteName="ReportListing">
          <Stack.Screen name="ReportListing" component={ReportListingReasons} initialParams={{ listingId }} />
          <Stack.Screen name="ReportSuccessful" component={ReportSuccessful} />
        </Stack.Navigator>
      </SheetNavigation>
    </CustomSheet>
  );
}
