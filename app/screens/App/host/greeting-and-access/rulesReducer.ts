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
  | { type: 'ON_CAMERAS_CHANGE'; payload: boolean }
  | { type: 'INITIALIZE'; payload: AccessState };

export const initialState: AccessState = {
  interaction: HostInteractionSettings.WillGreet,
  instructions: '',
  images: [],
  securityCameras: false,
};

export function rulesReducer(state: AccessState, { type, payload }: AccessAction): AccessState {
  switch (type) {
    case 'ON_INTERACTION_CHANGE':
      return { ...state, interaction: payload };
    case 'ON_INSTRUCTIONS_CHANGE':
      return { ...state, instructions: payload };
    case 'ON_IMAGES_ADD':
      return { ...state, images: [...state.images, payload] };
    case 'ON_IMAGES_REMOVE':
      return { ...state, images: state.images.filter((image) => image !== payload) };
    case 'ON_CAMERAS_CHANGE':
      return { ...state, securityCameras: payload };
    case 'INITIALIZE':
      return payload;
    default:
      return state;
  }
}

type Listing = NonNullable<GetListingDetailsForAccessScreenQuery['myPool']>;

export const readAccess = (listing: Listing): AccessState => ({
  interaction: listing.host_interaction_setting ?? initialState.interaction,
  instructions: listing.special_access_instruction ?? '',
  images: listing.access_photos.map(({ image_url }) => image_url),
  securityCameras: !!listing.is_security_cameras,
});
