import { usePreventRemove } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { TextArea, UserAvatar } from '@/components';
import { HostCancelLayout } from './HostCancelLayout';

type Field = ComponentProps<typeof TextArea>;

type Props = Pick<ComponentProps<typeof HostCancelLayout>, 'title' | 'leftButtonType' | 'onLeftPress'> & {
  guest: { img_url?: string | null };
  note: string;
  onChangeNote(note: string): void;
  field: Pick<Field, 'placeholder' | 'maxLength' | 'inputStyle'>;
  /** Warns of what can't be undone. */
  infoLabel: string;
  confirmLabel: string;
  canConfirm: boolean;
  onConfirm(): void;
  /** The step can't be left while its answer is being sent. */
  isSending: boolean;
};

/** The last step: a note for the guest, which is sent with the host's refusal. */
export function NoteStep({ guest, note, onChangeNote, field, isSending, ...props }: Props) {
  const { infoLabel, confirmLabel, canConfirm, onConfirm, ...heading } = props;
  usePreventRemove(isSending, () => {});

  return (
    <HostCancelLayout
      {...heading}
      graphic={<UserAvatar size="l" profileImg={guest.img_url} />}
      isSending={isSending}
      content={
        <TextArea
          {...field}
          isBottomSheet
          hideLabel
          label="Your note"
          value={note}
          editable={!isSending}
          onChangeText={onChangeNote}
          preset="filledSoft"
        />
      }
      footerProps={{
        infoLabel,
        primaryActionLabel: confirmLabel,
        primaryActionDisabled: !canConfirm,
        primaryAction: onConfirm,
      }}
    />
  );
}
