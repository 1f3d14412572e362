/** The publishable key of a build that names none. The real payment kit does not run on it. */
export const SANDBOX_KEY = 'pk_test_sandbox';
