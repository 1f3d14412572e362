/*
 * Shows the refund sentence with its deadline in bold. If there is a policy, the row is wrapped in
 * a popover with the policy's text, which the row and its icon open through a shared ref.
 */
import { Text } from 'korvane';
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { Popover, type PopoverHandle } from '@/components';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { CancellationText } from './CancellationText';
import { CheckoutCancellationPolicyInfo } from './CheckoutCancellationPolicyInfo';
import { PolicyRow } from './PolicyRow';

type Props = {
  sentence: string;
  cancellationPolicy: BookedListing['cancellation_policy'];
  isPremium: boolean;
};

const SHOWN_MS = 2000;
/**
 * The first "before" ends the lead, and the next period ends the bold part. "Free before noon.
 * Then half." puts " noon" in bold.
 */
const DEADLINE = /^(.*?before)([^.]*)(.*)$/;

/** Until when the booking can be cancelled, with the host's policy a press away. */
export function RefundRow({ sentence, cancellationPolicy, isPremium }: Props) {
  const popover = useRef<PopoverHandle>(null);
  const { width } = useWindowDimensions();
  // A sentence without "before" gives no match and is shown whole, in plain weight.
  const [, lead = sentence, deadline, end] = DEADLINE.exec(sentence) ?? [];
  const words = (
    <>
      {lead}
      {!!deadline && (
        <Text preset="subheadline" weight="semibold">
          {deadline}
        </Text>
      )}
      {end}
    </>
  );
  // Must stay below the hooks, whose order may not change between renders.
  if (!cancellationPolicy) return <PolicyRow>{words}</PolicyRow>;

  return (
    <Popover
      ref={popover}
      width={width * 0.8}
      content={<CancellationText cancellationPolicy={cancellationPolicy} isPremium={isPremium} />}
    >
      <PolicyRow
        onPress={() => popover.current?.toggle(SHOWN_MS)}
        control={<CheckoutCancellationPolicyInfo flashPopable={() => popover.current?.show(SHOWN_MS)} />}
      >
        {words}
      </PolicyRow>
    </Popover>
  );
}
