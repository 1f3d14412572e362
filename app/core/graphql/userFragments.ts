/*
 * Two fragments with the profile fields of a person, one for each schema type that describes one,
 * both typed by the generated code.
 */
import type { BasicChatUserFragment, BasicUserFragment } from './generated';
import { gql, type TypedDocumentNode } from './gql';

export const basicUserFragment: TypedDocumentNode<BasicUserFragment> = gql`
  fragment BasicUser on UserPublic {
    country_code
    created_at
    description
    firstname
    formatted_name
    id
    img_url
    is_pro_host
    is_verified
    rating
    roles {
      id
      name
    }
    reviewsCount
  }
`;

/**
 * Has no `rating`, `reviewsCount` or `is_verified`, so what draws a `ChatUser` can't count on
 * them.
 */
export const basicChatUserFragment: TypedDocumentNode<BasicChatUserFragment> = gql`
  fragment BasicChatUser on ChatUser {
    description
    firstname
    formatted_name
    id
    img_url
    roles {
      id
      name
    }
  }
`;
