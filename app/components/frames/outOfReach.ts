/** Props for a view that lies under a cover. `inert` takes it out of the browser's Tab order. */
export const outOfReach = (isCovered: boolean) => ({ 'aria-hidden': isCovered, inert: isCovered });
