import { createStackNavigator } from '@react-navigation/stack';
import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import type { SheetHandle } from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { BlockedUser } from './BlockedUser';
import { BlockUser } from './BlockUser';
import type { OtherParticipant, ReportRoutes } from './ReportRoutes';
import { ReportThisConversation } from './ReportThisConversation';

const Stack = createStackNavigator<ReportRoutes>();

/** Below this height, at the normal type size, the usual share of the screen would cut the steps' texts. */
const SHORT_WINDOW = 700;

type Props = {
  forwardRef: Ref<SheetHandle>;
  otherParticipant?: OtherParticipant;
};

/** Leads to support, or to blocking the other person of a conversation for good. */
export function ReportConversationSheet({ forwardRef, otherParticipant = {} }: Props) {
  const sheet = useSheetHandle(forwardRef);
  const { height, fontScale } = useWindowDimensions();
  const dismissSheet = () => sheet.current?.dismiss();

  return (
    <StepSheet<ReportRoutes>
      sheetRef={sheet}
      snapPoints={[height / fontScale < SHORT_WINDOW ? '92%' : '70%']}
      lastStep="BlockedUser"
      accessibilityLabel="Report or block"
    >
      <Stack.Navigator {...sheetStackDefaults} initialRouteName="ReportThisConversation">
        <Stack.Screen name="ReportThisConversation">
          {({ navigation }) => (
            <ReportThisConversation
              dismissSheet={dismissSheet}
              onBlock={otherParticipant.id ? () => navigation.navigate('BlockUser') : undefined}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="BlockUser">
          {({ navigation }) => (
            <BlockUser
              userToBeBlocked={otherParticipant}
              dismissSheet={dismissSheet}
              onBack={() => navigation.goBack()}
              onBlocked={() => navigation.replace('BlockedUser')}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="BlockedUser">
          {() => <BlockedUser userToBeBlocked={otherParticipant} dismissSheet={dismissSheet} />}
        </Stack.Screen>
      </Stack.Navigator>
    </StepSheet>
  );
}
