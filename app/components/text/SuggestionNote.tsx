import { Text, type TextProps } from 'korvane';

/** Below a price or text that an editor of a live listing has filled in by itself, until it is saved. */
export const SuggestionNote = (props: TextProps) => (
  <Text preset="caption" color="secondary" {...props}>
    Suggested, not saved yet
  </Text>
);
