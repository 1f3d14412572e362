import type { EditRowProps } from './EditRowProps';

type Props = EditRowProps;

export function EditDateTab(_props: Props) {
  return null;
}
