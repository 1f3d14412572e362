/** The properties by which a list tells that the person has begun to scroll it. Browsers know no drag event. */
export const onListDrag = (listener: () => void) => ({ onTouchMove: listener, onWheel: listener });
