/**
 * Pairs the questions of a survey with the answers under the same keys: [{ a: 'Pets?' }] and { a:
 * 2 } give "Pets?" with "2".
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** What the guest told a partner, in the order of its questions. */
export function readSurveyAnswers(survey: unknown, response: unknown) {
  if (!Array.isArray(survey) || !isRecord(response)) return [];
  return survey.filter(isRecord).flatMap((questions) =>
    Object.entries(questions).map(([key, question]) => {
      const answer = response[key];
      // Anything but text or a number reads as empty.
      return { key, question: String(question), answer: isPlain(answer) ? String(answer) : '' };
    }),
  );
}
