/** Stands where a photo is loading, or has not been added yet. */
export const placeholderImage: number = require('@/assets/finish-listing/default-image/default-image.png');
