/** A post takes a picture from the web as it is. */
export const prepareInstagramFeedImageUrl = async (imageUrl: string) => imageUrl;
