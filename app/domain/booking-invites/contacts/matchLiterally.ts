const escapeSyntax = (text: string) => text.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');

/**
 * Finds a text as it was typed, in any letter case, and without the blank that a keyboard adds. Lowering both instead
 * would move the places of some letters.
 */
export const matchLiterally = (search: string) => new RegExp(escapeSyntax(search.trim()), 'iu');
