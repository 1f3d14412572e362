/*
 * Names the shapes of a message and of a participant, both taken from the generated GraphQL types,
 * and holds the fragments that select their fields.
 */
import type { MessageEntityFragment, UserEntityFragment } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** One entry of a conversation, from the server or put together on the phone. */
export type MessageEntity = MessageEntityFragment;

/** Whom one writes to. */
export type UserEntity = UserEntityFragment;

/**
 * Metadata comes in several kinds, so the fields are picked per kind. Both booking kinds carry
 * `bookingId`, which is why `readMetadata` looks for `specialOfferId` before it. A field left out
 * here is missing from loaded messages.
 */
export const messageEntityFragment: TypedDocumentNode<MessageEntityFragment> = gql`
  fragment MessageEntity on MessageEntity {
    id
    senderId
    receiverId
    bookingId
    message
    roomId
    readAt
    createdAt
    updatedAt
    type
    typeSystemMessage
    automated
    metadata {
      ... on FansMessageMetadata {
        promoCodeId
        listingId
        listingTitle
        listingPhoto
        listingCountryCode
        promoCode
        promoCodeExpireAt
        promoCodeOffType
        promoCodeOffAmount
      }
      ... on BookingMessageMetadata { bookingId hostId }
      ... on SpecialOfferMessageMetadata { specialOfferId bookingId hostId }
    }
  }
`;

export const participantFragment: TypedDocumentNode<UserEntityFragment> = gql`
  fragment UserEntity on UserEntity {
    id
    firstName
    lastName
    imageUrl
  }
`;
