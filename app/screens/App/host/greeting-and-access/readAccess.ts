/*
 * Turns a queried listing into the values of the access form and fills each gap with a default, so
 * that a form needs no checks for null.
 */
import { HostInteractionSettings } from '@/core/enums/listing';
import type { GetListingDetailsForAccessScreenQuery } from '@/core/graphql/generated';

/** How guests get in. */
export type Access = {
  interaction: HostInteractionSettings;
  instructions: string;
  images: string[];
  securityCameras: boolean;
};

type Listing = GetListingDetailsForAccessScreenQuery['myPool'];

/**
 * Without a listing this gives `WillGreet`, an empty string, an empty list and `false`.
 */
export const readAccess = (listing: Listing | undefined): Access => ({
  interaction: listing?.host_interaction_setting ?? HostInteractionSettings.WillGreet,
  instructions: listing?.special_access_instruction ?? '',
  images: listing?.access_photos.map(({ image_url }) => image_url) ?? [],
  securityCameras: !!listing?.is_security_cameras,
});
