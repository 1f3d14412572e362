/** The person backed out of a provider's login: no failure to tell them of. */
export class SignOnCancelled extends Error {}
