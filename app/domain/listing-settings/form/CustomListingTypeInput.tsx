/*
 * Draws a text field that keeps its own text, and copies that text to the host settings store
 * after a pause in typing, on blur or on unmount. Each change replaces the pending text and its
 * timer. All three ways of writing end in the same flush, so a text that one of them has written
 * is not written again by another.
 */
import { colors, Spacer, Text } from 'korvane';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { TextInput } from '@/components/form/text/TextInput';
import { useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';

const QUESTION = 'What type of space do you have?';
const TYPING_PAUSE_MS = 200;

type CustomListingTypeInputProps = {
  /** Shown at first, unless the store holds a text. */
  customListingType?: string;
};

/** Writes the host's own name for their space to `hostSettingsStore`. */
export function CustomListingTypeInput({ customListingType }: CustomListingTypeInputProps) {
  const hostSettings = useOwnHostSettings();
  // Taken at the first render only. An empty text in the store still wins over the prop, as `??`
  // passes over null and undefined alone.
  const [firstText] = useState(() => hostSettings.getState().customListingType ?? customListingType);
  const pending = useRef<{ text: string; timer: ReturnType<typeof setTimeout> }>(null);

  const flush = useCallback(() => {
    if (!pending.current) return;
    const { text, timer } = pending.current;
    // Emptied before the write, so that an unmount right after a blur finds nothing to do.
    pending.current = null;
    clearTimeout(timer);
    hostSettings.getState().setCustomListingType(text);
  }, [hostSettings]);

  const writeAfterPause = (text: string) => {
    clearTimeout(pending.current?.timer);
    pending.current = { text, timer: setTimeout(flush, TYPING_PAUSE_MS) };
  };

  // Leaving within the pause must not lose the last letters.
  useEffect(() => flush, [flush]);

  return (
    <View>
      <Text preset="headline" weight="semibold">
        {QUESTION}
      </Text>
      <Spacer height={3} />
      <TextInput
        icon="GenericType"
        accessibilityLabel={QUESTION}
        defaultValue={firstText}
        placeholder="Music studio, Cabin, Lake House..."
        placeholderTextColor={colors['text-secondary']}
        returnKeyType="done"
        onChangeText={writeAfterPause}
        onBlur={flush}
      />
    </View>
  );
}
