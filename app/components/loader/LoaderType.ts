/** How a screen's frame shows that it is loading. */
export enum LoaderType {
  /** In place of the content. */
  LoadingNoContent = 0,
  /** On top of the content. */
  LoadingOverContent = 1,
}
