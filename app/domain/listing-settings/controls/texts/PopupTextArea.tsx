/*
 * Shows a long text in the form and has it typed in a sheet. An empty setting gets a heading and a
 * button to begin; a filled one shows its text with Edit and Delete. Both Edit and the first
 * button open the same `AdditionalDetailsSheet`, which reports back through `onContinue`. Only
 * then, or on Delete, is the draft written.
 */
import { Button } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { moderateScale } from '@/components/theme/scaling';
import { getOptions } from '@/domain/listing-settings/controls/getOptions';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import type { PropertyControlProps } from '@/domain/listing-settings/ListingTypeProperty';
import { AdditionalDetailsSheet } from './AdditionalDetailsSheet';

/** A longer text, typed in a sheet of its own and shown in the form. */
export function PopupTextArea({ control, selector }: PropertyControlProps) {
  // Takes `draft` and not `value`, which would bring in the setting's default as if the host had
  // written it.
  const { draft, setDraft } = usePropertyDraft({ control, selector });
  const sheet = useRef<SheetHandle>(null);
  const { fieldName, label, sublabel, options } = control;

  // `??` lets an empty draft stand. After Delete the draft is '', and with `||` the saved text in
  // `control.value` would come back.
  const text = String(draft ?? control.value ?? '');
  // A field without copy of its own is headed by its label, or by nothing if it has none.
  const copy = POPUP_TEXT_AREA_COPY[fieldName] ?? {
    title: label ?? '',
    placeholder: 'Write here...',
    filledLabel: 'Description',
  };
  // Only the first option of this kind is used, and only for the button's words. Without one, an
  // empty setting shows no button, while a filled one can still be edited.
  const [trigger] = getOptions(options, 'PopupTextareaOptions');
  const open = () => sheet.current?.present();

  return (
    <View>
      <ControlHeading
        control={text ? { label: copy.filledLabel, sublabel: text } : { label: copy.title, sublabel }}
        iconName={fieldName === 'v2_add_rules' ? 'book' : undefined}
      />
      {text ? (
        <View style={styles.actions}>
          <Button
            variant="secondary"
            buttonStyle="squircle"
            leftIcon="pencil"
            onPress={open}
            style={styles.action}
          >
            Edit
          </Button>
          <Button
            variant="outline"
            buttonStyle="squircle"
            leftIcon="trash"
            labelColor="text-secondary"
            onPress={() => setDraft('')}
            style={styles.action}
          >
            Delete
          </Button>
        </View>
      ) : (
        trigger && (
          <Button variant="secondary" buttonStyle="squircle" leftIcon="plus" onPress={open}>
            {trigger.trigger || copy.title}
          </Button>
        )
      )}
      <AdditionalDetailsSheet
        forwardRef={sheet}
        title={copy.title}
        value={text}
        placeholder={copy.placeholder}
        onClose={() => sheet.current?.dismiss()}
        onContinue={(next) => {
          // The sheet does not close itself on Save, so it is dismissed here once the draft is
          // written. Saving an empty box has the same result as Delete.
          setDraft(next);
          sheet.current?.dismiss();
        }}
      />
    </View>
  );
}

/**
 * `title` heads both the empty setting and the sheet; `filledLabel` takes its place in the form
 * once there is a text. `undefined` in the record's type makes the compiler demand a fallback for
 * unknown names.
 */
type Copy = { title: string; placeholder: string; filledLabel: string };

/** By field name. */
const POPUP_TEXT_AREA_COPY: Readonly<Record<string, Copy | undefined>> = {
  v2_privacy_description: {
    title: 'Add privacy description',
    placeholder: 'Describe how private your space feels...',
    filledLabel: 'Privacy description',
  },
  v2_add_rules: {
    title: 'Add additional context or rules',
    placeholder: 'Write a paragraph explaining your rules or sharing more context',
    filledLabel: 'Additional rules',
  },
};

/**
 * `flex: 1` gives Edit and Delete equal widths.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: moderateScale(12) },
  action: { flex: 1 },
});
