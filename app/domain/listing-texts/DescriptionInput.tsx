/*
 * Puts a listing's description field together from a box, an input that can seem to type, the
 * assistant's row and a foot. useAssistedField takes the caller's props with the limits set here,
 * and returns the text's state and the props for each part. What is left to this component is the
 * look, of which there are two, and when the assistant's row shows.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { moderateScale } from '@/components/theme/scaling';
import { AiInputActions } from './AiInputActions';
import { AutoTypedInput } from './AutoTypedInput';
import { TextFieldFoot } from './TextFieldFoot';
import { type AssistedFieldProps, useAssistedField } from './useAssistedField';

const DESCRIPTION = {
  label: 'Description',
  shortest: 10,
  longest: 2000,
  // 15 ms for each character, but no more than 1.5 seconds: 40 characters take 600 ms, and from
  // 100 characters on the time stays the same.
  getDurationMs: (text: string) => Math.min(text.length * 15, 1500),
};

type Props = AssistedFieldProps & {
  /** For where a description is edited later: lower, unframed, and a mere suggestion says that it is one. */
  enableNewDescriptionUI?: boolean;
};

/** A listing's description, for which the assistant has proposals. */
export function DescriptionInput({ enableNewDescriptionUI = false, ...props }: Props) {
  const { text, showsRewrite, boxProps, inputProps, footProps } = useAssistedField(props, DESCRIPTION);
  // The newer look drops the whole row while a text is being typed, so "Rewriting..." can appear
  // only in the framed one. Within the row, the label waits until the rewrite button is gone.
  const hasActions = text.hasSuggestions && !(enableNewDescriptionUI && text.isTyping);

  return (
    <View>
      <FieldBox {...boxProps} style={[styles.card, enableNewDescriptionUI ? styles.plain : styles.framed]}>
        <AutoTypedInput
          {...inputProps}
          placeholder="Enter a description of your space..."
          textStyle={enableNewDescriptionUI ? styles.text : styles.framedText}
        />
        {hasActions && (
          <View style={[styles.actions, enableNewDescriptionUI && styles.atEnd]}>
            <AiInputActions
              showRewriteButton={showsRewrite}
              showVextaLabel={!showsRewrite && text.isByAssistant}
              isTyping={text.isTyping}
              canRewrite={text.canRewrite}
              onRewrite={text.rewrite}
            />
          </View>
        )}
      </FieldBox>
      <TextFieldFoot {...footProps} isOnlySuggested={enableNewDescriptionUI && text.isOnlySuggested} />
    </View>
  );
}

/**
 * The minimum of 250 matters to the plain look. The framed one always ends up taller, as its text
 * alone takes at least 300.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 250,
    flexDirection: 'column',
    alignItems: 'stretch',
    gap: presets[2],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: moderateScale(24),
    backgroundColor: colors.white,
  },
  framed: { borderColor: colors['border-accent'] },
  plain: { borderColor: colors['border-primary'] },
  text: { fontSize: 16 },
  framedText: { fontSize: 18, minHeight: 300 },
  actions: { minHeight: 32, justifyContent: 'center' },
  atEnd: { alignItems: 'flex-end' },
});
