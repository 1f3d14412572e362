import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

type Drawing = { icon?: string | null; image?: string | null; description?: string | null };

/** An option that is chosen by its value, whatever control shows it. */
export type Choice = Drawing & { value: string; label: string };

/** A property may come without options, or with a record that holds none to choose. */
export const getChoices = (options: ListingTypeProperty['options'] | undefined): Choice[] =>
  (options ?? []).flatMap((option) => ('value' in option ? toChoice(option) : []));

/** An option without a label shows its value. */
const toChoice = ({
  value,
  label,
  icon,
  image,
  description,
}: Drawing & { value: string; label?: string | null }) => ({
  value,
  label: label || value,
  icon,
  image,
  description,
});
