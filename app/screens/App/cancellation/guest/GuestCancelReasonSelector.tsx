/*
 * Asks why the guest cancels, and hands the parent's two refs to the list of reasons, from which
 * the parent reads reason and note on the way to the next step.
 */
import { presets, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { Reasons } from '@/components/reasons/Reasons';
import type { ListingTypeName } from '@/core/enums/listing';
import { BOOKED_BY_ACCIDENT, wordCancelReason } from '@/domain/bookings/reasons/wordCancelReason';

type Props = {
  reasonRef: RefObject<string | undefined>;
  noteRef: RefObject<string>;
  listingType: ListingTypeName;
};

const QUESTION = "What's your reason for canceling?";

/** This reason leads to a warning first. */
export const HOST_ASKED = 'Host asked us to cancel';
/**
 * These are values, while the guest reads the label that wordCancelReason makes for the listing
 * type. The parent compares the value with HOST_ASKED and OTHER_REASON and sends it as the reason,
 * so a change of wording here also changes what is sent.
 */
const REASONS = [
  'I no longer want this booking',
  'I made the reservation by accident',
  'I have an extenuating circumstance',
  HOST_ASKED,
  "I'm uncomfortable with my host",
  "This day didn't work out",
  BOOKED_BY_ACCIDENT,
  OTHER_REASON,
];

export const GuestCancelReasonSelector = ({ reasonRef, noteRef, listingType }: Props) => (
  <View style={styles.step}>
    <Text role="heading" preset="title-3" weight="bold">
      {QUESTION}
    </Text>
    <Reasons
      reasons={REASONS.map((value) => ({ label: wordCancelReason(value, listingType), value }))}
      reasonRef={reasonRef}
      noteRef={noteRef}
      notePlaceholder="Please explain why you are canceling"
      accessibilityLabel={QUESTION}
    />
  </View>
);

const styles = StyleSheet.create({ step: { gap: presets[2] } });
