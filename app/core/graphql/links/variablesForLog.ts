const SECRET_FIELD = /password|token|secret|^verification_?code$/i;

/** The variables as JSON text, without what would let a reader of the log act as the user. */
export const variablesForLog = (variables: object) =>
  JSON.stringify(variables, (field, value) => (SECRET_FIELD.test(field) ? '[redacted]' : value));
