import { ApolloLink } from '@apollo/client';
import { canonicalStringify, print } from '@apollo/client/utilities';
import { filter, map, type Observable, race, Subject, share, take, tap } from 'rxjs';
import { nextMoment } from '@/core/lateAnswers/nextMoment';

type Answer = { question: string; askedAt: number; result: ApolloLink.Result };

/**
 * Of equal questions the one asked last knows most, so its answer serves all that still wait, and a late answer to an
 * earlier one can't undo it. They share a request only if nothing can have changed between them.
 */
export function latestAnswerLink() {
  const answers = new Subject<Answer>();
  const leaving = new Map<string, Observable<ApolloLink.Result>>();

  return new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query') return forward(operation);
    const question = print(operation.query) + canonicalStringify(operation.variables);
    const shared = leaving.get(question);
    if (shared) return shared;

    const askedAt = nextMoment();
    const newer = answers.pipe(
      filter((answer) => answer.question === question && answer.askedAt > askedAt),
      map(({ result }) => result),
      take(1),
    );
    const own = forward(operation).pipe(
      tap((result) => {
        if (!result.errors?.length) answers.next({ question, askedAt, result });
      }),
    );
    const answer = race(newer, own).pipe(share());
    leaving.set(question, answer);
    queueMicrotask(() => leaving.delete(question));
    return answer;
  });
}
