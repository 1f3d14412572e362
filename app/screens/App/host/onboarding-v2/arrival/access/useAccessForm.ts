/*
 * Loads a listing's access details and lays the host's edits over them. The edits are kept as a
 * partial object, so `answers` shows the stored value for each field that the host has not
 * touched, and `change` merges new ones in.
 */
import { useState } from 'react';
import type { GetOnboardingAccessDetailsQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { getOnboardingAccessDetails } from '@/domain/listing-access/accessDocuments';

type Stored = NonNullable<GetOnboardingAccessDetailsQuery['myPool']>;
type Answers = Partial<
  Pick<
    Stored,
    'entry_method' | 'host_interaction_setting' | 'share_access_timing' | 'special_access_instruction'
  >
> & { photos?: string[] };

/** How guests get in: what is stored, under what the host has changed since. Nothing of it is kept on the phone. */
export function useAccessForm(listingId: string | number | undefined) {
  const { data, loading, reload } = useQuery(getOnboardingAccessDetails, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    ...loadAnew,
  });
  const stored = data?.myPool;
  const [changes, setChanges] = useState<Answers>({});
  // Reduced to plain strings, the form in which new photos are added too.
  const storedPhotos = stored?.access_photos.map(({ image_url }) => image_url) ?? [];

  const change = (answers: Answers) => setChanges((before) => ({ ...before, ...answers }));
  // Several photos can come at once.
  const changePhotos = (update: (photos: string[]) => string[]) =>
    setChanges((before) => ({ ...before, photos: update(before.photos ?? storedPhotos) }));

  return {
    loading,
    hasLoaded: !!stored,
    retry: reload,
    answers: { photos: storedPhotos, ...stored, ...changes },
    change,
    // The first edit starts from the stored photos, later ones from the edited list: with a
    // stored, adding b and then c gives a, b, c.
    addPhoto: (photo: string) => changePhotos((photos) => [...photos, photo]),
    // Compares by text, so equal entries go together.
    removePhoto: (photo: string) => changePhotos((photos) => photos.filter((other) => other !== photo)),
  };
}
