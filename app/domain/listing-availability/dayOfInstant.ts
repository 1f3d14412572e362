/** "yyyy-MM-dd". The instants of a pause are days in UTC, the same ones on every phone. */
export const dayOfInstant = (instant?: string | null) => instant?.slice(0, 10) || undefined;
