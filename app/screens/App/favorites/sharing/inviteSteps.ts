export enum Steps {
  ChooseHow,
  SelectMethod,
}

/** What a link lets a friend do. */
export enum ShareMode {
  View,
  Collaborate,
}
