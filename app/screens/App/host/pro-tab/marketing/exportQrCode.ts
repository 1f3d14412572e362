import type { RefObject } from 'react';
import type { Svg } from 'react-native-svg';

/** In pixels, for a print as well. */
const SIZE = { width: 848, height: 848 };

/** The drawn code as a PNG in base64. */
export const exportQrCode = (code: RefObject<Svg | null>) =>
  new Promise<string>((resolve, reject) => {
    if (code.current) code.current.toDataURL(resolve, SIZE);
    else reject(new Error('There is no code to export.'));
  });
