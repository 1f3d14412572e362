/*
 * Keeps what a code field shows together with the requests that text a code. Both the first send
 * and a resend go through `deliver`, which updates the error and, where the server reveals it, the
 * code. The screen gets one busy flag for the two.
 */
import { useState } from 'react';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { SendVerificationCodeInput } from '@/core/graphql/generated';
import { getAuthId } from '@/domain/account/gate/authId';
import { CODE_LENGTH } from '@/screens/App/auth/frame/CodeField';
import { useSendCode } from './useSendCode';

type Options = { initialCode?: string; onResent(): void };

/** The text of a code field, and the requests that send a code for it. In a test build they also fill it in. */
export function useTextedCode(request: SendVerificationCodeInput, { initialCode = '', onResent }: Options) {
  const sendCode = useSendCode(request);
  const [code, setCode] = useState(initialCode);
  const [sendError, setSendError] = useState<string>();

  // Clears the old error before asking, so it is gone while the request runs. After a failure, or
  // when no code is told, what was typed stays. Resolves to whether the code was sent.
  async function deliver() {
    setSendError(undefined);
    const sent = await sendCode();
    setSendError(sent.failure);
    if (sent.code !== undefined) setCode(sent.code);
    return !sent.failure;
  }

  const [send, isSending] = useSubmit(deliver);
  const [resend, isResending] = useSubmit(async () => {
    SegmentService.client?.userLeadNumberVerificationResend({ authId: getAuthId() });
    // `onResent` runs only after a successful resend, never after the first send.
    if (await deliver()) onResent();
  });

  return {
    code,
    setCode,
    isComplete: code.length >= CODE_LENGTH,
    send,
    resend,
    isSending: isSending || isResending,
    sendError,
  };
}
