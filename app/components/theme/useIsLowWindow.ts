import { useWindowDimensions } from 'react-native';

/** Whether pictures must shrink so that the words and buttons below them stay in sight, as on a small phone. */
export const useIsLowWindow = () => useWindowDimensions().height < 640;
