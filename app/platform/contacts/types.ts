export type Contact = {
  givenName: string;
  familyName: string;
  /** A local picture; may be empty. */
  thumbnailPath: string;
  /** As they are saved, with punctuation and spaces. */
  phoneNumbers: { number: string }[];
};

/** "denied" may still be asked for; "blocked" can only be changed in the system's settings. */
export type ContactsPermission = 'granted' | 'limited' | 'denied' | 'blocked';

/** Why the app asks. Android shows it once the person has said no before. */
export type Rationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
};

export type Contacts = {
  checkPermission(): Promise<ContactsPermission>;
  requestPermission(rationale: Rationale): Promise<ContactsPermission>;
  /** Never asks for the permission. */
  getAll(): Promise<Contact[]>;
};
