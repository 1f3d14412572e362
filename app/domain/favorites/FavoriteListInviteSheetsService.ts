import type { FavCollection } from './favoritesStore';

export type InviteRequest = { favoriteList: FavCollection; isCollaborator: boolean };

type Subscriber = (request: InviteRequest) => void;

let instance: FavoriteListInviteSheetsService | undefined;

/** Through it any screen asks for the invite sheet of a list, which hangs at the app's root. */
export class FavoriteListInviteSheetsService {
  private subscribers: Subscriber[] = [];

  static getInstance() {
    instance ??= new FavoriteListInviteSheetsService();
    return instance;
  }

  // Arrow functions, because callers hand them on as plain functions.

  subscribe = (subscriber: Subscriber) => {
    this.subscribers = [...this.subscribers, subscriber];
  };

  unsubscribe = (subscriber: Subscriber) => {
    this.subscribers = this.subscribers.filter((each) => each !== subscriber);
  };

  showInviteFriends = (request: InviteRequest) => {
    for (const subscriber of this.subscribers) subscriber(request);
  };
}
