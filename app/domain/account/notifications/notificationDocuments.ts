/*
 * Holds the query and the mutation for the user's notification opt-ins, one entry per channel.
 */
import type {
  NotificationSettingsQuery,
  NotificationSettingsQueryVariables,
  UpdateNotificationSettingsMutation,
  UpdateNotificationSettingsMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getNotificationSettings: TypedDocumentNode<
  NotificationSettingsQuery,
  NotificationSettingsQueryVariables
> = gql`
  query notificationSettings {
    notificationSettings {
      channel
      is_opted_in
      subscription_group_id
    }
  }
`;

/**
 * Selects the same three fields as the query, because `useNotificationSettings` shows a non-empty
 * answer in place of the queried settings. A field added to one is needed in the other.
 */
export const updateNotificationSettings: TypedDocumentNode<
  UpdateNotificationSettingsMutation,
  UpdateNotificationSettingsMutationVariables
> = gql`
  mutation updateNotificationSettings($data: UpdateNotificationSettingsInput!) {
    updateNotificationSettings(data: $data) {
      channel
      is_opted_in
      subscription_group_id
    }
  }
`;
