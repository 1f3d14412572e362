import { useState } from 'react';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getStoredRegion } from '@/core/localization/getStoredRegion';
import { Region } from '@/core/localization/Region';
import { Logger } from '@/core/logging/Logger';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { getPlaceAutocompletions } from '@/domain/places/placeService';

const PAUSE_MS = 500;
const MIN_LENGTH = 3;

type Lookup = { text: string; outcome: 'loading' | 'found' | 'nothing' | 'failed' };

const NO_LOOKUP: Lookup = { text: '', outcome: 'found' };

async function suggestPlaces(addressInput: string) {
  const region = (await getStoredRegion()) === 'au' ? Region.AU : undefined;
  const predictions = await getPlaceAutocompletions({ addressInput, region });
  return [...new Set(predictions.map(({ description }) => description))];
}

/** The places that fit what is typed, asked for in its pauses. A failure leaves the former ones standing. */
export function usePlaceSuggestions() {
  const [typed, setTyped] = useState('');
  const [suggestions, setSuggestions] = useState<string[]>([]);
  const [lookup, setLookup] = useState(NO_LOOKUP);
  const request = useLatestRequest();

  function onChangeAddress(text: string) {
    const isLate = request.begin();
    // A notice stands until the next answer, so that the rows below it do not jump.
    setLookup((before) => (before.outcome === 'failed' ? { text, outcome: 'loading' } : before));
    return suggestPlaces(text).then(
      (places) => {
        if (isLate()) return;
        setSuggestions(places);
        setLookup({ text, outcome: places.length > 0 || !text.trim() ? 'found' : 'nothing' });
      },
      (error) => {
        Logger.error(error);
        if (!isLate()) setLookup({ text, outcome: 'failed' });
      },
    );
  }

  const lookUpLater = useDebouncedCall(onChangeAddress, PAUSE_MS);

  function onChangeText(text: string) {
    setTyped(text);
    if (text.length > 0 && text.length < MIN_LENGTH) return;
    lookUpLater(text);
    // An emptied field has nothing to wait for.
    if (!text) lookUpLater.flush();
  }

  return { typed, onChangeText, suggestions, lookup, retry: () => onChangeAddress(lookup.text) };
}
