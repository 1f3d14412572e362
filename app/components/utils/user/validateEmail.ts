/**
 * Judges whether a whole text has the shape of an email address, by one pattern built from parts;
 * null counts as empty and is refused.
 */
const ATOM = /[^<>()[\].,;:@"\s]+/.source;
const LETTERS = 'A-Za-zÀÈÌÒÙàèìòùÁÉÍÓÚÝáéíóúýÂÊÎÔÛâêîôûÃÑÕãñõÄËÏÖÜŸäëïöü¡¿çÇŒœßØøÅåÆæÞþÐð:';

const LOCAL_PART = `${ATOM}(?:\\.${ATOM})*|".+"`;
const NUMERIC_DOMAIN = /\[\d{1,3}(?:\.\d{1,3}){3}\]/.source;
const NAMED_DOMAIN = `(?:[${LETTERS}\\d-]+\\.)+[${LETTERS}]{2,}`;

const EMAIL = new RegExp(`^(?:${LOCAL_PART})@(?:${NUMERIC_DOMAIN}|${NAMED_DOMAIN})$`);

export const validateEmail = (text: string | null | undefined) => EMAIL.test(text ?? '');
