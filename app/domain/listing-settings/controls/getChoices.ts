import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

/** An option that is chosen by its value, whatever control shows it. */
export type Choice = { value: string; label?: string | null; icon?: string | null };

/** A property may come without options, or with a record that holds none to choose. */
export function getChoices(options: ListingTypeProperty['options'] | undefined): Choice[] {
  return options?.filter((option) => 'value' in option) ?? [];
}
