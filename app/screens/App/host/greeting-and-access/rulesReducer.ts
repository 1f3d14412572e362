/*
 * Defines the state of the access form, the actions that change it and the way a stored listing
 * becomes that state. `readAccess` supplies the starting values, and `rulesReducer` then answers
 * an action with the changed field alone. The caller has to merge that answer into the state: used
 * as the whole state, it would lose the other three fields.
 */
import { HostInteractionSettings } from '@/core/enums/listing';
import type { GetListingDetailsForAccessScreenQuery } from '@/core/graphql/generated';

export type AccessState = {
  interaction: HostInteractionSettings;
  instructions: string;
  /** URLs of the stored photos, and data URLs of new ones. */
  images: string[];
  securityCameras: boolean;
};

export type AccessAction =
  | { type: 'ON_INTERACTION_CHANGE'; payload: HostInteractionSettings }
  | { type: 'ON_INSTRUCTIONS_CHANGE'; payload: string }
  | { type: 'ON_IMAGES_ADD'; payload: string }
  | { type: 'ON_IMAGES_REMOVE'; payload: string }
  | { type: 'ON_CAMERAS_CHANGE'; payload: boolean };

/** What an action changes. All else stays as it is stored by then. */
export function rulesReducer({ images }: AccessState, { type, payload }: AccessAction): Partial<AccessState> {
  // `type` and `payload` are taken from the same union in the parameter list, which lets
  // TypeScript narrow the payload in each case.
  switch (type) {
    case 'ON_INTERACTION_CHANGE':
      return { interaction: payload };
    case 'ON_INSTRUCTIONS_CHANGE':
      return { instructions: payload };
    case 'ON_IMAGES_ADD':
      // Builds a new array with the photo at the end, so the stored array stays as it was and a
      // comparison by reference sees the change.
      return { images: [...images, payload] };
    case 'ON_IMAGES_REMOVE':
      // Compares the strings, so equal entries go together: removing "a" from "a", "b", "a" leaves
      // "b".
      return { images: images.filter((image) => image !== payload) };
    case 'ON_CAMERAS_CHANGE':
      return { securityCameras: payload };
  }
}

type Listing = GetListingDetailsForAccessScreenQuery['myPool'];

/**
 * `??` replaces null and undefined but keeps an instruction that is stored as an empty string.
 */
export const readAccess = (listing: Listing | undefined): AccessState => ({
  interaction: listing?.host_interaction_setting ?? HostInteractionSettings.WillGreet,
  instructions: listing?.special_access_instruction ?? '',
  images: listing?.access_photos.map(({ image_url }) => image_url) ?? [],
  securityCameras: !!listing?.is_security_cameras,
});
