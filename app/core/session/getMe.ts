import type { GetMeQuery, GetMeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const meFragment = gql`
  fragment MyProfile on Me {
    accept_chat_rules
    android_rated
    blocked_by_user_ids
    blocked_user_ids
    country_code
    country_code_swimmer
    country_phone_code
    credit_balance
    date_birthday
    description
    email
    facebook_id
    firstname
    formatted_name
    heard_about_us
    id
    is_under_age
    img_url
    interested_in_space_types
    ios_rated
    lastname
    listing_ids
    mobile_number
    most_recent_booking_id
    postal_code_source
    referral_token
    roles {
      id
      name
    }
    show_app_rate
    stripe_account_onboard
    stripe_id
    stripe_identity_verified
    verificationsPrivate {
      img_id_approved
      img_proof_approved
      passport_drive_url
      pool_proof_url
      successful_booking
    }
    zipcode
    unread_message
    incomplete_post_onboarding_step_listing_ids
    has_pending_bookings
    opt_in_date
    opt_in_id
    premium_state
    premium_type
    is_pro_host
  }
`;

export const getMe: TypedDocumentNode<GetMeQuery, GetMeQueryVariables> = gql`
  query getMe {
    meQuery {
      ...MyProfile
    }
  }
  ${meFragment}
`;
