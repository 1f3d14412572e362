import type { EditRowProps } from './EditRowProps';

type Props = EditRowProps & { noBorder?: boolean };

export function EditAmenitiesTab(_props: Props) {
  return null;
}
