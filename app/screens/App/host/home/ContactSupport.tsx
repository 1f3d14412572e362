import { useEffect, useEffectEvent } from 'react';
import { GetInTouch } from '@/screens/App/support/GetInTouch';
import { useGetInTouchModal } from '@/screens/App/support/useGetInTouchModal';

export type ContactSupportProps = {
  /** Each new object counts as a press. */
  asked: object;
};

/** The ways to reach support. It opens as soon as it is drawn. */
export function ContactSupport({ asked }: ContactSupportProps) {
  const { openModal, closeModal, refetchContactOptions, ...modal } = useGetInTouchModal();
  const open = useEffectEvent(openModal);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is asked for again
  useEffect(() => open(), [asked]);

  return (
    <GetInTouch {...modal} title="Contact us" onRetryFetch={refetchContactOptions} onDismiss={closeModal} />
  );
}
