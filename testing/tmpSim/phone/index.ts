import * as app from './app';
import * as checkout from './checkout';

/** The guest's app, without its screens. Each start of it loads all of this anew. */
export const phone = { ...app, ...checkout };

export type Phone = typeof phone;
