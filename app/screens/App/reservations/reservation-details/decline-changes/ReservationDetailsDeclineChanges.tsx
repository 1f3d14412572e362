/*
 * Lets the user pick a reason for declining and carries it to the next step as a route parameter.
 * Which reasons there are, and which of them counts as "other", comes from useDecliningSide.
 * Nothing is sent to the server yet, so going back leaves the change unanswered.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Reason, ReasonSelect, ScreenLayout } from '@/components';
import { ReasonFooter } from '@/components/reasons/ReasonFooter';
import type { RoutesAroundDecline } from './DeclineRoutes';
import { useDecliningSide } from './useDecliningSide';

const TITLE = "What's your reason for declining?";

/** The first step of declining a change that the other side asks for. */
export function ReservationDetailsDeclineChanges() {
  const navigation = useNavigation<NativeStackNavigationProp<RoutesAroundDecline>>();
  const { params } = useRoute<RouteProp<RoutesAroundDecline, 'DeclineChanges'>>();
  const { reasons, isOther, trackHost } = useDecliningSide();
  // Undefined until something is picked, which keeps the footer from going on.
  const [reason, setReason] = useState<Reason>();

  const goOn = () => {
    if (!reason) return;
    trackHost('hostSelectedDeclineReason', { reasonSelected: reason.label });
    // Only "other" takes the detour through DeclineOther for an explanation. The amenity ids are
    // not used here but must be passed along, as the last step reports them.
    navigation.navigate(isOther(reason) ? 'DeclineOther' : 'SendDeclineMessage', {
      reason,
      addedAmenityIds: params?.addedAmenityIds,
    });
  };

  return (
    <ScreenLayout
      title="Decline changes"
      preset="fixed"
      addHorizontalSpacing
      footer={<ReasonFooter canGoOn={!!reason} onNext={goOn} onNevermind={() => navigation.goBack()} />}
    >
      <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
        {TITLE}
      </Text>
      <ReasonSelect reasons={reasons} accessibilityLabel={TITLE} onSelect={setReason} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: presets[3] },
});
