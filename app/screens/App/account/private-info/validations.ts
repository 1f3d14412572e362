/*
 * Checks emails and passwords, and words the reason when a password rule fails.
 */
import { validateEmail } from '@/components';
import { passwordMeetsCriteria } from '@/domain/account/passwordRule';

/** The most basic comes first: it is the one to tell of when several fail. */
export const passwordCriteria = ['length', 'number', 'specialCharacter'] as const;

/**
 * The keys must match `passwordCriteria`, since a failed criterion is used to look up its message.
 */
const passwordFeedback = {
  length: 'Your password needs at least 6 characters.',
  number: 'Your password needs a number.',
  specialCharacter: 'Your password needs a special character, such as ! or #.',
};

export const validations = {
  email: validateEmail,
  // Feedback holds all the messages, also for rules that passed, so the caller has to pick by the
  // failed criterion.
  password(password: string, withFeedback = false) {
    const { hasLength, hasNumber, hasSymbol } = passwordMeetsCriteria(password);
    return {
      validations: { length: hasLength, number: hasNumber, specialCharacter: hasSymbol },
      feedback: withFeedback ? passwordFeedback : undefined,
    };
  },
};
