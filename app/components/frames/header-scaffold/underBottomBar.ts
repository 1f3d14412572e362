/** `safeAreaProps` of a page that runs on under the phone's bottom bar. */
export const underBottomBar = { edges: ['top', 'left', 'right'] } as const;
