/*
 * Shows an address field and, beneath it, a notice when the lookup has a problem and a list when
 * there are suggestions. It looks nothing up and holds no text: typing, picking and retrying all
 * go to the caller, whose new props then change what is shown. Notice and list do not exclude each
 * other here, so the caller decides whether both can appear.
 */
import { colors, presets, radius, shadows, TextInput } from 'korvane';
import type { Ref } from 'react';
import {
  ActivityIndicator,
  type TextInput as NativeTextInput,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { LookupNotice } from '@/domain/places/picker/LookupNotice';
import { PlaceRow } from '@/domain/places/picker/PlaceRow';
import type { PlacePrediction } from '@/domain/places/placeService';

type Props = {
  value: string;
  placeholder?: string;
  /**
   * An empty list takes its box away too. Rows are keyed by `place_id`, or by the description
   * where there is none, so suggestions without an id need descriptions that differ.
   */
  suggestions: readonly PlacePrediction[];
  /** Why there are no suggestions, or why the one that was picked is none. */
  problem?: 'unknown' | 'failed';
  /** The address is being looked up. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the text input itself, so that a parent can focus it.
   */
  ref?: Ref<NativeTextInput>;
  onChangeText(text: string): void;
  /**
   * The list lets handled taps through while the keyboard is up, so the first tap picks a row
   * instead of only closing the keyboard.
   */
  onSuggestionPress(suggestion: PlacePrediction): void;
  /**
   * Offered only when `problem` is 'failed'. For 'unknown' the notice gets no retry, and its words
   * ask for another spelling instead.
   */
  onRetry(): void;
};

/**
 * The keys are the values of `problem`, so a new kind of problem needs its words here.
 */
const PROBLEMS = {
  unknown: {
    title: "We can't find this address",
    message: 'Check the spelling, or type only the street and the city.',
  },
  failed: {
    title: "We couldn't look this address up",
    message: 'Check your connection and try again.',
  },
};

/** The field for a listing's address, with the suggestions for what is typed right under it. */
export function MapAddressInput({
  value,
  placeholder = 'Enter your address here',
  suggestions,
  problem,
  isBusy = false,
  style,
  ref,
  onChangeText,
  onSuggestionPress,
  onRetry,
}: Props) {
  return (
    <View style={[styles.column, style]}>
      <View style={styles.field}>
        <TextInput
          ref={ref}
          variant="floating"
          icon="location-pin"
          iconColor={colors['accent-500']}
          aria-label="Address"
          value={value}
          placeholder={placeholder}
          placeholderTextColor={colors['text-secondary']}
          onChangeText={onChangeText}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          selectTextOnFocus
          containerStyle={styles.input}
          style={[styles.typed, isBusy && styles.shortened]}
        />
        {isBusy && (
          <ActivityIndicator
            aria-label="Looking the address up"
            size="small"
            color={colors['accent-500']}
            style={styles.spinner}
          />
        )}
      </View>
      {problem && (
        <View style={styles.notice}>
          <LookupNotice {...PROBLEMS[problem]} onRetry={problem === 'failed' ? onRetry : undefined} />
        </View>
      )}
      {suggestions.length > 0 && (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          contentContainerStyle={styles.rows}
        >
          {suggestions.map((suggestion) => (
            <PlaceRow
              key={suggestion.place_id ?? suggestion.description}
              text={suggestion.description}
              onPress={() => onSuggestionPress(suggestion)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * With 'box-none' the column takes no touches itself, so its gaps let them through to what lies
 * beneath. The list is as tall as its rows, but shrinks and scrolls when the column has less room.
 * While busy, `shortened` keeps the text clear of the spinner laid over the field's right end.
 */
const styles = StyleSheet.create({
  column: { gap: presets[2], pointerEvents: 'box-none' },
  field: { borderRadius: radius.lg, boxShadow: shadows.floating },
  input: { borderRadius: radius.lg, paddingVertical: presets[3], boxShadow: 'none' },
  typed: { letterSpacing: 0 },
  shortened: { marginRight: presets[5] },
  spinner: { position: 'absolute', right: 20, top: 0, bottom: 0, pointerEvents: 'none' },
  // The notice keeps a distance of its own.
  notice: { marginTop: -presets[3] },
  list: {
    flexGrow: 0,
    flexShrink: 1,
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  rows: { paddingHorizontal: presets[3], paddingVertical: presets[1] },
});
