/** The phone's map draws on a surface of its own, which the list's scroll does not touch. */
export const useCoveredMapStyle = () => undefined;
