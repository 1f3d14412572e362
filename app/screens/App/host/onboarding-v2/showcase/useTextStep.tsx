/*
 * Gathers what a title or description step needs to render its frame and its text field. Each edit
 * goes through `change` into the state here and into the draft; saving goes through the draft,
 * which is handed the call that sends the text to the listing. Whether the text is long enough is
 * judged by the field and comes in with each edit.
 */
import { useRef, useState } from 'react';
import { useIsTyping } from '@/components/frames/useIsTyping';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { RewriteDoneRow } from '@/domain/listing-texts/RewriteDoneRow';
import type { RewriteHandle } from '@/domain/listing-texts/RewriteHandle';
import { TextFieldSkeleton } from '@/domain/listing-texts/TextFieldSkeleton';
import type { ListingText } from '@/domain/listing-texts/textDraftStore';
import { useListingBranding } from '@/domain/listing-texts/useListingBranding';
import { useSaveTextStep } from '@/domain/listing-texts/useSaveTextStep';
import { useTextDraft } from '@/domain/listing-texts/useTextDraft';
import { tellKeptHere } from '@/screens/App/host/onboarding-v2/tellKeptHere';

type Options = {
  screenName: OnboardingScreenName;
  part: ListingText;
  listingId: string | number | undefined;
  stored: {
    data?: { poolPublic?: Partial<Record<ListingText, string | null>> | null };
    loading: boolean;
    error?: unknown;
    reload(): void;
  };
  toTexts(written: string): { name?: string; description?: string };
  /** How often the host can press "Rewrite" above the keyboard. */
  mostRewrites?: number;
};

/** What the steps for the title and the description share. The text is kept on the phone until it is saved. */
export function useTextStep({
  screenName,
  part,
  listingId,
  stored,
  toTexts,
  mostRewrites = Number.POSITIVE_INFINITY,
}: Options) {
  const branding = useListingBranding(listingId);
  const suggestions = part === 'title' ? branding.titles : branding.descriptions;
  const storedText = stored.data?.poolPublic?.[part];
  // A failed load counts as not loaded, because a missing `storedText` then says nothing about
  // what the listing holds.
  const textDraft = useTextDraft({
    listingId,
    part,
    storedText,
    hasLoaded: !stored.loading && !stored.error,
  });
  // Continue stays disabled until the field reports a text that is long enough, even where a
  // stored text exists.
  const [{ value, isValid }, setText] = useState({ value: '', isValid: false });
  const saveTexts = useSaveTextStep(listingId, part, stored.data?.poolPublic?.title);
  // The draft gets the text as typed, the listing gets it trimmed.
  const save = () => textDraft.save(value, () => saveTexts(toTexts(value.trim())));
  const { saveAndContinue, saveAndExit, saving } = useStepSave({ screenName, save, hasAnswer: isValid });

  // The notice is for a text that is neither blank nor long enough. The exit goes ahead in each
  // case.
  function leave() {
    if (value.trim() && !isValid) tellKeptHere(`Your ${part} is still a little short`);
    saveAndExit();
  }

  function change(written: string, isLongEnough: boolean) {
    setText({ value: written, isValid: isLongEnough });
    textDraft.keep(written, suggestions[0]?.value);
  }

  const field = useRef<RewriteHandle>(null);
  const [canRewrite, setCanRewrite] = useState(false);
  const [rewriteCount, setRewriteCount] = useState(0);
  const isTyping = useIsTyping();

  function rewrite() {
    field.current?.rewrite();
    // Presses are counted, not finished rewrites. With `mostRewrites` at 2, the second press
    // brings the count to 2 and disables the button; the default of infinity is never reached.
    setRewriteCount(rewriteCount + 1);
  }

  // Suggestions are worth waiting for only when there is nothing else to show: a draft or a stored
  // text that isn't blank ends the wait.
  const isAwaited = !textDraft.draft && !storedText?.trim() && branding.loading;

  // An old error is hidden while a reload runs, so that the skeleton shows alone. In `savedValue`,
  // an empty draft gives way to the stored text.
  return {
    /** Shown in place of the field while the text is being loaded or written. */
    skeleton: (stored.loading || isAwaited) && (
      <TextFieldSkeleton part={part} isBeingWritten={!stored.loading} />
    ),
    frameProps: {
      screenName,
      firstLeftType: 'none',
      continueDisabled: !isValid,
      saving,
      onContinue: saveAndContinue,
      onSaveAndExit: leave,
      failure:
        stored.error && !stored.loading
          ? { message: `We could not load your ${part}.`, onRetry: stored.reload }
          : undefined,
      typingBar: isTyping ? (
        <RewriteDoneRow isRewriteDisabled={!canRewrite || rewriteCount >= mostRewrites} onRewrite={rewrite} />
      ) : undefined,
    },
    fieldProps: {
      ref: field,
      aiSuggestions: suggestions,
      savedValue: textDraft.draft || storedText,
      onChange: change,
      onRewritableChange: setCanRewrite,
    },
  };
}
