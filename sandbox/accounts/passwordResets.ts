import { areaState } from '../data/areaState';
import { paths } from '../paths';

export const RESET_PAGE = `${paths.web}/reset-password`;

export interface PasswordReset {
  email: string;
  link: string;
  token: string;
  expiresAt: Date;
}

/** What would have been mailed, by user id: a newer link takes the place of the last. */
export const passwordResetsOf = areaState(() => new Map<number, PasswordReset>());
