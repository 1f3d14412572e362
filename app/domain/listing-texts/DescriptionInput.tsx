import { colors, presets } from 'korvane';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldBox } from '@/components/form/FieldBox';
import type { InputProps } from '@/components/form/InputProps';
import { useField } from '@/components/form/useField';
import { moderateScale } from '@/components/theme/scaling';
import { AiInputActions } from './AiInputActions';
import { AutoTypedInput } from './AutoTypedInput';
import type { RewriteHandle } from './RewriteHandle';
import { TextFieldFoot } from './TextFieldFoot';
import { type SuggestedTextProps, useSuggestedText } from './useSuggestedText';

const LONGEST = 2000;
const LIMITS = { shortest: 10, getDurationMs: (text: string) => Math.min(text.length * 15, 1500) };

type Props = SuggestedTextProps &
  Pick<InputProps, 'onBlur' | 'onFocus'> & {
    ref?: Ref<RewriteHandle>;
    /** Lower and without the blue frame, for where a description is edited later. */
    enableNewDescriptionUI?: boolean;
  };

/** A listing's description, for which the assistant has proposals. */
export function DescriptionInput({ ref, enableNewDescriptionUI = false, onBlur, onFocus, ...props }: Props) {
  const text = useSuggestedText(props, LIMITS);
  const { isFocused, inputProps, focusInput } = useField({ onBlur, onFocus }, { label: 'Description' });
  useImperativeHandle(ref, () => ({ rewrite: text.rewrite }));

  const showsRewrite = isFocused && text.canRewrite;
  const hasActions = text.hasSuggestions && !(enableNewDescriptionUI && text.isTyping);

  return (
    <View>
      <FieldBox
        hasRing={isFocused}
        onPress={focusInput}
        style={[styles.card, enableNewDescriptionUI ? styles.plain : styles.framed]}
      >
        <AutoTypedInput
          {...inputProps}
          value={text.value}
          written={text.written}
          isTyping={text.isTyping}
          onChangeText={text.write}
          maxLength={LONGEST}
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
      <TextFieldFoot charactersLeft={LONGEST - text.written.length} onBringBack={text.bringBack} />
    </View>
  );
}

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
  framed: { borderColor: colors.blue },
  plain: { borderColor: colors['border-primary'] },
  text: { fontSize: 16 },
  framedText: { fontSize: 18, minHeight: 300 },
  actions: { minHeight: 32, justifyContent: 'center' },
  atEnd: { alignItems: 'flex-end' },
});
