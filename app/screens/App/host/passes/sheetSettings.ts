/** For a sheet with a question about a pass. */
export const sheetSettings = {
  isModal: true,
  enableDynamicResize: true,
  useScrollView: true,
  handleComponent: null,
  hideSpacing: true,
} as const;
