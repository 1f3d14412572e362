import { useWindowDimensions } from 'react-native';

/** The height that the app has now, with what lies under the system's bars. */
export const useScreenHeight = () => useWindowDimensions().height;
