type Text = string | null | undefined;

const first = (text: Text) => Array.from(text?.trim() ?? '')[0] ?? '';

/** Empty for somebody who has neither a name nor an e-mail. */
export const getReferralInitials = (firstName: Text, lastName: Text, email: Text) =>
  (first(firstName) + first(lastName) || first(email)).toUpperCase();
