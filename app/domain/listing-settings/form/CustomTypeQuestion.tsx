import { radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type {
  GetListingDetailsForDetailsScreenQuery,
  GetListingDetailsForDetailsScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';
import { CustomListingTypeInput } from './CustomListingTypeInput';

/**
 * Asks for the host's own name for a space of no usual kind. The stored one is loaded once only, or it would
 * come back to whoever empties the field to type another.
 */
export function CustomTypeQuestion({ listingId }: { listingId: string | number | undefined }) {
  const hostSettings = useOwnHostSettings();
  const [isMissing, setIsMissing] = useState(() => !!listingId && !hostSettings.getState().customListingType);
  const { error, reload } = useQuery(getListingDetailsForDetailsScreen, {
    variables: { id: Number(listingId) },
    skip: !isMissing,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted({ poolPublic }) {
      hostSettings.getState().setCustomListingType(poolPublic?.custom_listing_type ?? undefined);
      setIsMissing(false);
    },
    // A server that does not tell the name can still take one.
    onError: (failure) => isServerRefusal(failure) && setIsMissing(false),
  });

  if (!isMissing) return <CustomListingTypeInput />;
  return error ? (
    <LoadFailure message="We could not load what you call your space." onRetry={reload} />
  ) : (
    <SkeletonLoader height={96} style={styles.skeleton} />
  );
}

const getListingDetailsForDetailsScreen: TypedDocumentNode<
  GetListingDetailsForDetailsScreenQuery,
  GetListingDetailsForDetailsScreenQueryVariables
> = gql`
  query getListingDetailsForDetailsScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      custom_listing_type
    }
  }
`;

const styles = StyleSheet.create({ skeleton: { borderRadius: radius.md } });
