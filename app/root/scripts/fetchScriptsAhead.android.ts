/** The phone reads only the bytecode that it runs, so it has every screen at hand from the start. */
export async function fetchScriptsAhead() {}
