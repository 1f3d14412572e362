/**
 * Tests a password for length, symbol and digit and returns each result beside their total; null
 * or undefined fails all three.
 */
export function passwordMeetsCriteria(password?: string | null) {
  const text = password ?? '';
  const hasLength = text.length >= 6;
  const hasSymbol = /[-+_!@#$%^&*.,?]/.test(text);
  const hasNumber = /\d/.test(text);
  return { hasLength, hasSymbol, hasNumber, isValid: hasLength && hasSymbol && hasNumber };
}

export const isValidPassword = (password?: string | null) => passwordMeetsCriteria(password).isValid;
