import type { DeleteUserAccountMutation, DeleteUserAccountMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const deleteUserAccount: TypedDocumentNode<
  DeleteUserAccountMutation,
  DeleteUserAccountMutationVariables
> = gql`
  mutation deleteUserAccount {
    deleteUserAccount {
      message
    }
  }
`;

/** The answer's words are its only verdict. "successfully" counts, "unsuccessful" does not. */
export const saysDeleted = (message: string) => /(^|[^A-Za-z])success/.test(message);
