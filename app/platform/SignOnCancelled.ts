/** The person backed out of a provider's login, which is no failure to tell them of. */
export class SignOnCancelled extends Error {}
