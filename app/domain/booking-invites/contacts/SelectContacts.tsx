import type { ContactRow } from './ContactRow';

export type SelectContactsProps = {
  /** Called with every chosen row, also those that a search hides. */
  onSubmit(rows: ContactRow[]): void;
  /** Called each time the permission becomes granted, before the contacts are read. */
  onGranted?(): void;
  onDenied?(): void;
};

/** The phone's contacts, of which several can be chosen. It stands in a sheet. */
export function SelectContacts(_props: SelectContactsProps) {
  return null;
}
