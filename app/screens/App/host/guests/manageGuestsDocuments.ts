import type {
  AddGuestAsFavoriteMutation,
  AddGuestAsFavoriteMutationVariables,
  GetManageGuestQuery,
  GetManageGuestQueryVariables,
  GetManageGuestsQuery,
  GetManageGuestsQueryVariables,
  RemoveGuestFromFavoritesMutation,
  RemoveGuestFromFavoritesMutationVariables,
  SaveGuestNoteMutation,
  SaveGuestNoteMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type GuestRow = GetManageGuestsQuery['manageGuests']['data'][number];

export const getManageGuests: TypedDocumentNode<GetManageGuestsQuery, GetManageGuestsQueryVariables> = gql`
  query getManageGuests($input: ManageGuestsInput!) {
    manageGuests(input: $input) {
      data {
        bookingCount
        isFavorite
        lastVisit
        totalSpent
        passType
        passHolderLabel
        user { id firstname img_url }
      }
      paginatorInfo { count offset hasMoreItems total }
    }
  }
`;

export const getManageGuest: TypedDocumentNode<GetManageGuestQuery, GetManageGuestQueryVariables> = gql`
  query getManageGuest($input: GuestInput!) {
    guestDetails(input: $input) {
      isFavorite
      note
      recentReviews { id comment rating name profileImage reason reasonIcon relativeTime }
      stats { label value }
      user { id firstname img_url description }
    }
  }
`;

export const addGuestAsFavorite: TypedDocumentNode<
  AddGuestAsFavoriteMutation,
  AddGuestAsFavoriteMutationVariables
> = gql`
  mutation addGuestAsFavorite($input: AddGuestAsFavoriteInput!) {
    addGuestAsFavorite(input: $input) { success }
  }
`;

export const removeGuestFromFavorites: TypedDocumentNode<
  RemoveGuestFromFavoritesMutation,
  RemoveGuestFromFavoritesMutationVariables
> = gql`
  mutation removeGuestFromFavorites($input: RemoveGuestFromFavoritesInput!) {
    removeGuestFromFavorites(input: $input) { success }
  }
`;

export const saveGuestNote: TypedDocumentNode<SaveGuestNoteMutation, SaveGuestNoteMutationVariables> = gql`
  mutation saveGuestNote($input: SaveGuestNoteInput!) {
    saveGuestNote(input: $input) { success }
  }
`;
