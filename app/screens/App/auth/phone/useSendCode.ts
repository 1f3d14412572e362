/*
 * Wraps the mutation that texts a code and reduces its answer to a small result. A caller gets
 * either a `failure` text to show, or an object without one, which means the code was sent.
 */
import { isProduction } from '@/core/config';
import type { SendVerificationCodeInput } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { sendVerificationCodeToMobileMutation } from './phoneDocuments';
import { SENDING_FAILED } from './phoneErrors';

/** Has the server text a code. Only a test build is told the `code`. */
export function useSendCode(data: SendVerificationCodeInput) {
  const [send] = useMutation(sendVerificationCodeToMobileMutation, ownErrors);

  return async (): Promise<{ code?: string; failure?: string }> => {
    const includeCode = !isProduction;
    const answer = await send({ variables: { includeCode, data } });
    // The server's own message comes first; the general text stands in when there is none or it is
    // empty.
    if (!readMutationAnswer(answer).done) return { failure: answer.error?.message || SENDING_FAILED };
    if (!includeCode) return {};
    // Drops all but digits: "Code: 123 456" becomes "123456". A missing text gives an empty
    // string, not undefined.
    return { code: answer.data?.sendVerificationCodeToMobile.text_body?.replace(/\D/g, '') ?? '' };
  };
}
