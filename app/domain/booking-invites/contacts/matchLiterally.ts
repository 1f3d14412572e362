const escapeSyntax = (text: string) => text.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');

/** Finds a text as it was typed, in any letter case. Lowering both instead would move the places of some letters. */
export const matchLiterally = (search: string) => new RegExp(escapeSyntax(search), 'iu');
