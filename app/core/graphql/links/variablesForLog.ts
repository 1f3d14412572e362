const SECRET_FIELD =
  /password|token|secret|access_?(code|instruction|photo)|^verification_?code$|message|note$|reason|survey/i;
const REDACTED = '[redacted]';

/** Whatever its field is called, a text with a blank in it was most likely written by a person. */
const isPrivate = (field: string, value: unknown) =>
  SECRET_FIELD.test(field) || isFile(value) || (typeof value === 'string' && /\s/.test(value));

/**
 * The variables as JSON text, without what would let a reader of the log act as the user, or into their yard. What
 * people write to each other stays out too: it may well be the code of the gate.
 */
export const variablesForLog = (variables: object) =>
  JSON.stringify(variables, (field, value) => (isPrivate(field, value) ? REDACTED : value));

/** A photo travels as text: megabytes of it, and nobody's business. */
const isFile = (value: unknown) => typeof value === 'string' && /^data:[^,]*;base64,/.test(value);

/** A server that turns the variables down quotes them in its error, secrets and all. */
export function withoutSecretsOf(variables: object, details: object): object {
  const secrets = findSecrets(variables)
    // "OK" is a message as well, and part of many words.
    .filter((secret) => secret.length > 2)
    .flatMap((secret) => [secret, JSON.stringify(secret).slice(1, -1)])
    // Longest first, for a new password that contains the old one.
    .sort((a, b) => b.length - a.length);
  const redact = (text: string) => secrets.reduce((rest, secret) => rest.replaceAll(secret, REDACTED), text);
  return JSON.parse(
    JSON.stringify(details, (_, value) => (typeof value === 'string' ? redact(value) : value)),
  );
}

const findSecrets = (record: object, isSecret = false): string[] =>
  Object.entries(record).flatMap(([field, value]) => {
    if (!value) return [];
    const isSecretToo = isSecret || isPrivate(field, value);
    if (typeof value === 'object') return findSecrets(value, isSecretToo);
    return isSecretToo ? [String(value)] : [];
  });
