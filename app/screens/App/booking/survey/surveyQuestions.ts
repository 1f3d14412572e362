/*
 * Flattens a partner's survey into a list of questions and tells whether each has an answer,
 * matched by key.
 */
import type { Partnership } from '@/domain/partnerships/Partnership';

type SurveyQuestion = { key: string; text: string };
export type SurveyAnswers = Record<string, string>;

/** An entry of the survey may hold several questions. */
export const listSurveyQuestions = (survey: Partnership['survey']): SurveyQuestion[] =>
  (survey ?? []).flatMap((entry) => Object.entries(entry).map(([key, text]) => ({ key, text })));

/**
 * An empty list is not complete, though every() alone would say so. An answer of spaces counts as
 * missing.
 */
export const isSurveyComplete = (questions: readonly SurveyQuestion[], answers: SurveyAnswers) =>
  questions.length > 0 && questions.every(({ key }) => !!answers[key]?.trim());
