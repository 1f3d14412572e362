/**
 * Tells two steps apart by number; `SelectMethod` is 0, hence falsy.
 */
export enum InviteGuestsStep {
  SelectMethod,
  SelectContacts,
}
