/*
 * Asks the server for the ways to reach support. The types are taken from the generated query
 * type, so they follow the selected fields: a field must be selected in the query before the card
 * can read it.
 */
import type {
  GetLagunexContactOptionsQuery,
  GetLagunexContactOptionsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type ContactOptions = NonNullable<GetLagunexContactOptionsQuery['lagunexContactOptions']>;
export type ContactOption = NonNullable<ContactOptions['options']>[number];

export const GET_LAGUNEX_CONTACT_OPTIONS: TypedDocumentNode<
  GetLagunexContactOptionsQuery,
  GetLagunexContactOptionsQueryVariables
> = gql`
  query getLagunexContactOptions {
    lagunexContactOptions {
      open_chat_directly
      options {
        type
        icon
        title {
          text
          color
        }
        subtitle {
          text
          color
        }
        url
      }
    }
  }
`;
