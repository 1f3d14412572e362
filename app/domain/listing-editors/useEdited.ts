import { useState } from 'react';

/**
 * A form that can only be taken as a whole: as it is stored, and anew with each answer, until the host changes something
 * in it. Where its fields are independent, keep only those that were changed, and lay them over what is stored.
 */
export function useEdited<Form>(stored: Form) {
  const [own, setOwn] = useState<{ form: Form }>();
  const change = (edit: (form: Form) => Form) =>
    setOwn((former) => ({ form: edit(former ? former.form : stored) }));
  return [own ? own.form : stored, change] as const;
}
