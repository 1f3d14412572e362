import { type ImageInput, normalizeImageSource } from './normalizeImageSource';

/** False for the photo of somebody who has none, which servers send as an empty address. */
export function hasPicture(image?: ImageInput | null): image is ImageInput {
  return typeof image === 'number' || (!!image && !!normalizeImageSource(image).uri);
}
