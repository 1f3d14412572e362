/** A view that a run can start on is there when the launch screen lifts; it does not slide in. */
export const firstScreenOptions = { animation: 'fade' } as const;
