import { PickerModal } from '@/components/picker/PickerModal';
import { DayPicker, type DayPickerProps } from './DayPicker';

/** One day of a calendar. */
export const DayPickerModal = ({ open, ...picker }: DayPickerProps & { open: boolean }) => (
  <PickerModal open={open} {...picker}>
    {(onConfirm) => <DayPicker {...picker} onConfirm={onConfirm} />}
  </PickerModal>
);
