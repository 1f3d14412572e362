import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import type { PlacePrediction } from '@/domain/places/placeService';
import { suggestAddresses } from './suggestAddresses';
import type { Lookup } from './useOnboardingRegion';

const PAUSE_MS = 300;
/** Three characters beyond digits and blanks. A house number alone is not reported as not found. */
const TELLING = /[^\d\s]{3}/;

type Options = {
  /** The one that is chosen. */
  address?: string;
  /** Why it can't be used as it stands. */
  addressProblem?: 'unknown' | 'failed';
  choose(address: string, suggestion: PlacePrediction): Promise<Lookup>;
};

/**
 * A field in which an address is typed and picked from suggestions. What is typed is no address until one is
 * picked; till then `isChosen` is false, and nothing may be saved.
 */
export function useAddressField({ address = '', addressProblem, choose }: Options) {
  const [typed, setTyped] = useState<string>();
  const [suggestions, setSuggestions] = useState<PlacePrediction[]>([]);
  const [problem, setProblem] = useState<'unknown' | 'failed'>();
  const request = useLatestRequest();
  const isTyping = useIsTyping();

  async function lookUp(text: string) {
    const isLate = request.begin();
    try {
      const found = await suggestAddresses(text);
      if (isLate()) return;
      setSuggestions(found);
      setProblem(found.length === 0 && TELLING.test(text) ? 'unknown' : undefined);
    } catch (error) {
      Logger.error(error);
      if (!isLate()) setProblem('failed');
    }
  }

  const lookUpLater = useDebouncedCall(lookUp, PAUSE_MS);

  function settle() {
    lookUpLater.cancel();
    request.drop();
    setTyped(undefined);
    setSuggestions([]);
    setProblem(undefined);
  }

  function onChangeText(text: string) {
    request.drop();
    setTyped(text);
    lookUpLater(text);
  }

  async function onSuggestionPress(suggestion: PlacePrediction) {
    Keyboard.dismiss();
    settle();
    setTyped(suggestion.description);
    const isLate = request.begin();
    const { outcome } = await choose(suggestion.description, suggestion);
    if (isLate() || outcome === 'late') return;
    if (outcome === 'found') setTyped(undefined);
    else setProblem(outcome);
  }

  return {
    isChosen: typed === undefined && !!address,
    /** Whether the suggestions need the place of the footer, above the keyboard. */
    needsRoom: isTyping && suggestions.length > 0,
    /** The address is being chosen elsewhere: what was typed gives way to it. */
    settle,
    fieldProps: {
      value: typed ?? address,
      suggestions,
      problem: problem ?? (typed === undefined ? addressProblem : undefined),
      onChangeText,
      onSuggestionPress,
      onRetry: () => void lookUp(typed ?? address),
    },
  };
}
