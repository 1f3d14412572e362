import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { guestPassToManage } from '@/domain/passes/guestPassDocuments';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';

/** Somebody from a list, with their pass as it is now: a host may leave their page to call off a visit. */
export function useCurrentHolder(listed: PassHolder): PassHolder {
  const { data, reload } = useQuery(guestPassToManage, {
    variables: { guestPassId: Number(listed.guestPass.id) },
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });
  useOnReturn(reload);
  return { ...listed, guestPass: data?.guestPass ?? listed.guestPass };
}
