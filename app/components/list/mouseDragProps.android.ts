/**
 * Empty on Android, so spreading it adds no pointer handler.
 */
export const mouseDragProps: object = {};
