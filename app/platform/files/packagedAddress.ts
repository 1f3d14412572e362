import { Asset } from 'expo-asset';

/** Where `files` can read a picture that was packaged with the app: `packagedAddress(require('….png'))`. */
export async function packagedAddress(picture: number) {
  const { localUri, uri } = Asset.fromModule(picture);
  // In a release that is only the name of a resource, which the kit copies to a file.
  const copy = await Asset.fromURI(localUri ?? uri).downloadAsync();
  return copy.localUri ?? copy.uri;
}
