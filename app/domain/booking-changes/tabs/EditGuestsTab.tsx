import type { EditRowProps } from './EditRowProps';

type Props = EditRowProps & { noBorder?: boolean };

export function EditGuestsTab(_props: Props) {
  return null;
}
