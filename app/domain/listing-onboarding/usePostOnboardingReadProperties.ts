import type { Screen } from '@/core/enums/manage';
import type { ScreenPropertiesQuery, ScreenPropertiesQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';

export const screenProperties: TypedDocumentNode<ScreenPropertiesQuery, ScreenPropertiesQueryVariables> = gql`
  query ScreenProperties($input: GetScreenPropertiesInput!) {
    screenProperties(input: $input) {
      copy {
        key
        value
      }
      properties {
        key
        value
      }
    }
  }
`;

/** The server's words for a screen on which a live listing is managed. */
export function usePostOnboardingReadProperties({ screen }: { screen: Screen | undefined }) {
  const { data, loading } = useQuery(screenProperties, {
    // Skipped without a screen, so that the stand-in is never sent.
    variables: { input: { screen: screen ?? 'GuestAccess' } },
    skip: !screen,
    context: ownErrors.context,
  });

  const copy = data?.screenProperties.copy ?? [];
  const find = (field: string) =>
    copy.find(({ key }) => key === `copy.${screen}.${field}`)?.value ?? undefined;

  return {
    title: find('title'),
    subtitle: find('sublabel'),
    /** What opens the assistant's tip, and the tip. */
    subLabel: find('vexta_ai_title.sublabel'),
    description: find('vexta_ai.label'),
    buttonLabel: find('button'),
    copy,
    loading,
  };
}
