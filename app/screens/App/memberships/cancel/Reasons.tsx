/*
 * Asks why the member is canceling, by giving the shared picker a fixed list. The reason and the
 * note live in refs from useCancellation, so they outlast this step.
 */
import { Text } from 'korvane';
import type { RefObject } from 'react';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { Reasons as ReasonPicker } from '@/components/reasons/Reasons';

/**
 * Both the visible heading and the picker's accessibility label, so the two can't drift apart.
 */
const QUESTION = "What's your reason for canceling?";
/**
 * Built once outside the component, so the picker gets the same array at each render.
 */
const REASONS = [
  'Swimming season is over in my area',
  "Wasn't getting enough value",
  'Not planning on using Lagunex anytime soon',
  'Only needed it for a one time booking',
  'Signed up accidentally',
  'Premium is too expensive',
  'I prefer not having ongoing subscriptions',
  OTHER_REASON,
].map((label) => ({ label }));

type Props = { reasonRef: RefObject<string | undefined>; messageRef: RefObject<string> };

export const Reasons = ({ reasonRef, messageRef }: Props) => (
  <>
    <Text role="heading" preset="title-4" weight="bold">
      {QUESTION}
    </Text>
    <ReasonPicker
      reasons={REASONS}
      reasonRef={reasonRef}
      noteRef={messageRef}
      notePlaceholder="Please explain why you are canceling"
      accessibilityLabel={QUESTION}
    />
  </>
);
