import { DatePickerCard, type DatePickerCardProps } from './DatePickerCard';
import { PickerModal } from './PickerModal';

export type DatePickerModalProps = DatePickerCardProps & { open: boolean };

/** One day on three wheels. */
export const DatePickerModal = ({ open, ...card }: DatePickerModalProps) => (
  <PickerModal open={open} {...card}>
    {(onConfirm) => <DatePickerCard {...card} onConfirm={onConfirm} />}
  </PickerModal>
);
