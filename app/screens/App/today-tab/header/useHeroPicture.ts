import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { renditionUrl } from '@/components/image/rendition';
import { config } from '@/core/config';
import { FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { storage } from '@/platform/storage';

const KEY = 'todayHeaderHeroImage';
const address = (file: string) => `${config.LAGUNEX_STATIC_BASE_URL}app/home/${file}`;

/** The season's picture. The last one shown holds its place until the flags and the new picture have come. */
export function useHeroPicture(width: number, height: number) {
  const { data, loading } = useQuery(featureFlagsQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  const isCold = getFeatureFlagFromList(data?.featureFlagsForUser, FeatureFlags.NIVLO_PASS_UPSELL);
  const due = loading ? undefined : address(isCold ? 'hero-nivlo-cropped.avif' : 'hero-old.png');
  const [last, setLast] = useState<string | null>();

  useEffect(() => {
    storage.getItem(KEY).then(setLast, () => setLast(null));
  }, []);

  useEffect(() => {
    if (!due || last === undefined || last === due) return;
    let isCurrent = true;
    // As it will be drawn, or it would be fetched a second time.
    Image.prefetch(renditionUrl(due, { width, height })).then(
      (isThere) => {
        if (!isThere || !isCurrent) return;
        setLast(due);
        storage.setItem(KEY, due).catch(() => {});
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [due, last, width, height]);

  // Not before the last one is known: the new one would give way to it, and then come back.
  return last === undefined ? undefined : (last ?? due);
}
