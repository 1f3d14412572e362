/*
 * Shows the guest's avatar and first name above a text area for the note. The text belongs to the
 * parent: `note` comes in, each edit leaves through `onChange`, and nothing is kept here between
 * renders.
 */
import { StyleSheet } from 'react-native';
import { StaticTextAreaInput, UserAvatar } from '@/components';
import { StepNotice } from '@/components/text/StepNotice';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';

type Props = {
  holder: Pick<PassHolder, 'firstName' | 'imgUrl'>;
  note: string;
  onChange(note: string): void;
};

const RULES = { placeholder: 'Let your guest know about the cancellation', characterLimit: 3000 };

/** What a host writes to the guest whose pass they end. */
export const CourtesyNote = ({ holder: { firstName, imgUrl }, note, onChange }: Props) => (
  <>
    <StepNotice
      icon={<UserAvatar size="m" user={{ firstname: firstName, img_url: imgUrl }} />}
      title={`Leave a courtesy note for ${firstName}`}
    />
    <StaticTextAreaInput
      isBottomSheet
      hideRemainingChars
      rules={RULES}
      value={note}
      handleOnChange={onChange}
      extraProps={LABEL}
      overrideContainerStyle={styles.stretched}
      overrideStyle={styles.borderless}
    />
  </>
);

/**
 * This and `styles` may stand below the component, since its body first runs at render, after the
 * module has loaded.
 */
const LABEL = { accessibilityLabel: 'Courtesy note' };

const styles = StyleSheet.create({
  stretched: { alignSelf: 'stretch' },
  borderless: { borderWidth: 0 },
});
