/** For a listing without a usable photo. An image's `source`; `ResponsiveImage` takes addresses only. */
export const poolDefaultImage: number = require('@/assets/pool-default-image/pool-default-image.png');
