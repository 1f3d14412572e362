/*
 * Shows beneath a text's field how many characters are left, and, where they apply, a note that
 * the text is only suggested and a way back to the host's own words. Without onBringBack there is
 * no such link.
 */
import { presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SuggestionNote } from '@/components/text/SuggestionNote';

type Props = {
  /**
   * Printed as it comes, so keeping it in range is up to the caller.
   */
  charactersLeft: number;
  isOnlySuggested: boolean;
  /** Brings back the host's own text, once the assistant has replaced it. */
  onBringBack: (() => void) | undefined;
};

export function TextFieldFoot({ charactersLeft, isOnlySuggested, onBringBack }: Props) {
  return (
    <View style={styles.foot}>
      <Typography size="sm" color="text-secondary">
        {`${charactersLeft} characters remaining`}
      </Typography>
      {isOnlySuggested && <SuggestionNote />}
      {onBringBack && (
        <Touchable drawnHeight={20} onPress={onBringBack}>
          <Typography size="sm" weight="semibold" color="text-accent" underline>
            Back to my text
          </Typography>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Parts that don't fit beside each other wrap onto another line.
 */
const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: presets[3],
    marginTop: presets[2],
    marginBottom: presets[3],
  },
});
