/*
 * Shows a longer text in the form and lets it be written in a separate sheet. With a text, the
 * form offers Edit and Delete; without one, it offers a button that opens the same sheet, provided
 * the server sent an option for it. The sheet hands the finished text back, which becomes the
 * draft and is then what the form displays. Closing the sheet otherwise leaves the draft as it
 * was.
 */
import { Button, Icon, presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlLabel } from '@/components/form/ControlLabel';
import { ControlSublabel } from '@/components/form/ControlSublabel';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { moderateScale } from '@/components/theme/scaling';
import type { PropertyControlProps } from '@/domain/listing-settings/ListingTypeProperty';
import { AdditionalDetailsSheet } from './AdditionalDetailsSheet';
import { getOptions } from './getOptions';
import { POPUP_TEXT_AREA_COPY } from './popupTextAreaCopy';
import { usePropertyDraft } from './usePropertyDraft';

/** A longer text, typed in a sheet of its own and shown in the form. */
export function PopupTextArea({ control, selector }: PropertyControlProps) {
  // Takes the draft itself, not the merged value, because the fallback to the stored text is made
  // below.
  const { draft, setDraft } = usePropertyDraft({ control, selector });
  const sheet = useRef<SheetHandle>(null);
  const { fieldName, label, sublabel, options } = control;

  // Only a missing draft falls back to the stored text. Delete sets an empty draft, which still
  // counts, so with 'No glass' stored the text becomes empty instead of coming back.
  const text = String(draft ?? control.value ?? '');
  // Fields without copy of their own use their label as the title and general wording for the
  // rest.
  const copy = POPUP_TEXT_AREA_COPY[fieldName] ?? {
    title: label ?? '',
    placeholder: 'Write here...',
    filledLabel: 'Description',
  };
  // Only the first option matters, and it supplies the label of the add button. If there is none,
  // an empty field shows no button, though a filled one can still be edited.
  const [trigger] = getOptions(options, 'PopupTextareaOptions');
  // The ref is read at the time of the press, when the sheet has been mounted.
  const open = () => sheet.current?.present();

  return (
    <View style={styles.control}>
      <View style={styles.header}>
        <View style={styles.words}>
          <ControlLabel>{text ? copy.filledLabel : copy.title}</ControlLabel>
          <ControlSublabel>{text || sublabel}</ControlSublabel>
        </View>
        {fieldName === 'v2_add_rules' && <Icon name="book" color="blackAlpha-full" />}
      </View>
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
          // Continue stores the text and then closes the sheet itself, whereas onClose only
          // dismisses it.
          setDraft(next);
          sheet.current?.dismiss();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: moderateScale(12) },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
  actions: { flexDirection: 'row', gap: moderateScale(12) },
  action: { flex: 1 },
});
