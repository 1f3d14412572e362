type StoreIds = { playStoreId: string; appStoreId: string };

export type StoreReview = {
  /** Opens the store's review dialog inside the app, never the store itself. True when the flow succeeded. */
  request(app: StoreIds): Promise<boolean>;
};
