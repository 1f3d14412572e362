/*
 * Reports a submitted account change to analytics. Birthday and email go with their old and new
 * values, the password only as a changed field.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import type { User } from '@/core/stores/userStore';
import type { AccountChange } from './accountChange';

/**
 * `before` has to be read ahead of the save, or the old values are lost. An email change alone
 * gives `[null, 'email', null]`.
 */
export function trackAccountChange({ email, dob, new_password }: AccountChange, before: User | null) {
  SegmentService.client?.userSubmittedAccountChange({
    birthdayFrom: (dob && before?.date_birthday) ?? undefined,
    birthdayTo: dob ?? null,
    changedFields: [dob ? 'birthday' : null, email ? 'email' : null, new_password ? 'password' : null],
    emailFrom: (email && before?.email) ?? undefined,
    emailTo: email ?? null,
  });
}
