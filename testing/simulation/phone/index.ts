import * as app from './app';
import * as cancelling from './cancelling';
import * as changeFlow from './changeFlow';
import * as checkout from './checkout';
import * as hosting from './hosting';
import * as liveChange from './liveChange';
import { loadPassesFor } from './loadPassesFor';
import * as memberships from './memberships';
import * as offers from './offers';
import * as passes from './passes';
import * as services from './services';
import * as session from './session';

/** The guest's app, without its screens. Each start of it loads all of this anew. */
export const phone = {
  ...app,
  ...cancelling,
  ...changeFlow,
  ...checkout,
  ...hosting,
  ...liveChange,
  ...memberships,
  ...offers,
  ...passes,
  ...services,
  ...session,
  loadPassesFor,
  /** Drawn whole, and so loaded only when it is wanted. */
  checkoutScreen: (): typeof import('./checkoutScreen') => require('./checkoutScreen'),
};

export type Phone = typeof phone;
