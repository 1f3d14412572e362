import { presets, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Reasons } from '@/components/reasons/Reasons';
import { HOST_ASKED, OTHER_REASON } from './cancelReasons';

type Props = { reasonRef: RefObject<string | undefined>; noteRef: RefObject<string> };

const QUESTION = "What's your reason for canceling?";

const REASONS = [
  'I no longer want this booking',
  'I made the reservation by accident',
  'I have an extenuating circumstance',
  HOST_ASKED,
  "I'm uncomfortable with my host",
  "This day didn't work out",
  'I booked this pool by accident',
  OTHER_REASON,
].map((label) => ({ label, value: label }));

export const GuestCancelReasonSelector = ({ reasonRef, noteRef }: Props) => (
  <View style={styles.step}>
    <Text role="heading" preset="title-3" weight="bold">
      {QUESTION}
    </Text>
    <Reasons
      reasons={REASONS}
      reasonRef={reasonRef}
      noteRef={noteRef}
      notePlaceholder="Please explain why you are canceling"
      accessibilityLabel={QUESTION}
    />
  </View>
);

const styles = StyleSheet.create({ step: { gap: presets[2] } });
