import { validateEmail } from '@/components';
import { passwordMeetsCriteria } from '@/domain/account/passwordRule';

/** What one press of Save sends: only the fields that change. */
export type AccountChange = {
  email?: string;
  /** yyyy-MM-dd */
  dob?: string;
  current_password?: string;
  new_password?: string;
};

/** The server may also name fields that the form does not have. */
export type FieldErrors = Partial<Record<keyof AccountChange | (string & {}), string>>;

/** Whoever signed up by phone has no current password to name, and only the server knows who has. */
export const canSave = ({ email, dob, new_password }: AccountChange) => !!(email || dob || new_password);

export const namesAField = ({ email, dob, current_password, new_password }: FieldErrors) =>
  !!(email || dob || current_password || new_password);

export function findErrors({ email, new_password }: AccountChange): FieldErrors {
  const errors: FieldErrors = {};
  if (email && !validations.email(email)) errors.email = 'Please provide a valid email.';
  if (new_password) {
    const { validations: passes, feedback } = validations.password(new_password, true);
    const failed = passwordCriteria.find((criterion) => !passes[criterion]);
    if (failed) errors.new_password = feedback?.[failed];
  }
  return errors;
}

/** The server refuses with a JSON text: lists of messages by field. Any other text names no field. */
export function readServerErrors(message: string): FieldErrors {
  try {
    const firsts = Object.entries(JSON.parse(message)).map(([field, messages]) => [
      field,
      Array.isArray(messages) ? messages[0] : undefined,
    ]);
    return Object.fromEntries(firsts.filter(([, first]) => typeof first === 'string'));
  } catch {
    return {};
  }
}

/** The most basic comes first: it is the one to tell of when several fail. */
const passwordCriteria = ['length', 'number', 'specialCharacter'] as const;

const passwordFeedback = {
  length: 'Your password needs at least 6 characters.',
  number: 'Your password needs a number.',
  specialCharacter: 'Your password needs a special character, such as ! or #.',
};

const validations = {
  email: validateEmail,
  password(password: string, withFeedback = false) {
    const { hasLength, hasNumber, hasSymbol } = passwordMeetsCriteria(password);
    return {
      validations: { length: hasLength, number: hasNumber, specialCharacter: hasSymbol },
      feedback: withFeedback ? passwordFeedback : undefined,
    };
  },
};
