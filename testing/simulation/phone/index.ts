import * as app from './app';
import * as cancelling from './cancelling';
import * as changeFlow from './changeFlow';
import * as changing from './changing';
import * as checkout from './checkout';
import * as extending from './extending';
import * as hosting from './hosting';
import { loadPassesFor } from './loadPassesFor';
import * as memberships from './memberships';
import * as offers from './offers';
import * as passes from './passes';
import * as session from './session';

/** The guest's app, without its screens. Each start of it loads all of this anew. */
export const phone = {
  ...app,
  ...cancelling,
  ...changeFlow,
  ...changing,
  ...checkout,
  ...extending,
  ...hosting,
  ...memberships,
  ...offers,
  ...passes,
  ...session,
  loadPassesFor,
  /** Drawn whole, and so loaded only when it is wanted. */
  checkoutScreen: (): typeof import('./checkoutScreen') => require('./checkoutScreen'),
};

export type Phone = typeof phone;
