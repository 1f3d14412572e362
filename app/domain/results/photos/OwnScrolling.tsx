import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

/** A list in here scrolls by itself, also within a list that runs the same way. */
export const OwnScrolling = VirtualizedListContextResetter;

/** A browser hands a swipe to the innermost scroller unasked. */
export const ownSwipeProps = {};
