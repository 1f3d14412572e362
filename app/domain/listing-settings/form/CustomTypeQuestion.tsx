import { radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type {
  GetListingDetailsForDetailsScreenQuery,
  GetListingDetailsForDetailsScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';
import { CustomListingTypeInput } from './CustomListingTypeInput';

/**
 * Asks for the host's own name for a space of no usual kind. The stored one is loaded once only, or it would
 * come back to whoever empties the field to type another.
 */
export function CustomTypeQuestion({ listingId }: { listingId: string | number | undefined }) {
  const hostSettings = useOwnHostSettings();
  const [isMissing, setIsMissing] = useState(() => !!listingId && !hostSettings.getState().customListingType);
  useQuery(getListingDetailsForDetailsScreen, {
    variables: { id: Number(listingId) },
    skip: !isMissing,
    fetchPolicy: 'network-only',
    onCompleted({ poolPublic }) {
      hostSettings.getState().setCustomListingType(poolPublic?.custom_listing_type ?? undefined);
      setIsMissing(false);
    },
    onError: () => setIsMissing(false),
  });

  return isMissing ? <SkeletonLoader height={96} style={styles.skeleton} /> : <CustomListingTypeInput />;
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
