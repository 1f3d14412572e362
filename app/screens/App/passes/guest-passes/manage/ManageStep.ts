export enum ManageStep {
  /** The sheet opens here. */
  SelectOption = 0,
  ReviewChanges = 1,
  PurchaseHistory = 2,
}
