/** What a place is called on the screen. One that couldn't be looked up has no address, and these words never become it. */
export const placeName = (address?: string) => address || 'Your location';
