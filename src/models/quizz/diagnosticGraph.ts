import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getAnswer } from '#/models/progress/recordedAnswers';
import type { Id, Maybe } from '#/models/types';
import { type Choice, QUESTION_TYPES } from './question';
import type { DiagnosticTheme, Quizz } from './quizz';
import { selectedQuestions } from './quizzQuestions';

/** The results on one axis: for each theme `x`, the share `y` of the points that it can get. */
export type GraphSeries = {
  readonly axeId: Id | undefined;
  readonly axeData: readonly { readonly x: Id | undefined; readonly y: number }[];
};

type Attempt = Maybe<LessonActive>;

/** Points by axis, then by theme: the quiz's own in their order, then any other that a choice names. */
type Matrix = Map<Id | undefined, Map<Id | undefined, number>>;

export const getDiagnosticThemeData = (quizz: Maybe<Quizz>): readonly DiagnosticTheme[] =>
  quizz?.diagnostic?.themes ?? EMPTY_LIST;

export const getDiagnosticAllQuizzThemeData = memo((quizzes: Maybe<readonly Quizz[]>): readonly DiagnosticTheme[] =>
  (quizzes ?? []).flatMap((quizz) => getDiagnosticThemeData(quizz)),
);

/** The most points that each theme can get, on the axis where it can get most. */
export const getDiagnosticMaximaGraph = memo(
  (quizz: Maybe<Quizz>, attempt: Attempt): ReadonlyMap<Id | undefined, number> => {
    const totals = createZeroMatrix(quizz);
    for (const { type, choices } of selectedQuestions(quizz, attempt)) {
      const best = createZeroMatrix(quizz);
      for (const choice of choices ?? []) score(best, choice, type === QUESTION_TYPES.MULTIPLE ? add : Math.max);
      for (const [axisId, row] of best)
        for (const [themeId, points] of row) update(totals, axisId, themeId, points, add);
    }

    const maxima = new Map<Id | undefined, number>();
    for (const row of totals.values()) {
      for (const [themeId, points] of row) maxima.set(themeId, Math.max(maxima.get(themeId) ?? points, points));
    }
    return maxima;
  },
);

/** One series for each axis. */
export const getDiagnosticGraphData = memo((quizz: Maybe<Quizz>, attempt: Attempt): readonly GraphSeries[] => {
  const scores = createZeroMatrix(quizz);
  for (const { _id, choices } of selectedQuestions(quizz, attempt)) {
    for (const { value } of getAnswer(attempt, _id)?.results ?? []) {
      score(
        scores,
        choices?.find((choice) => choice.value === value),
        add,
      );
    }
  }

  const maxima = getDiagnosticMaximaGraph(quizz, attempt);
  return Array.from(scores, ([axeId, row]) => ({
    axeId,
    axeData: Array.from(row, ([x, points]) => {
      const most = maxima.get(x);
      return { x, y: most ? points / most : 0 };
    }),
  }));
});

/** One series over the themes of all the quizzes, from the first axis of each. */
export const getDiagnosticAllQuizzGraphData = memo(
  (quizzes: Maybe<readonly Quizz[]>, attempt: Attempt): readonly GraphSeries[] => {
    if (!quizzes?.length) return EMPTY_LIST;
    const firstSeries = quizzes.map((quizz) => getDiagnosticGraphData(quizz, attempt)[0]);
    return [{ axeId: firstSeries.at(-1)?.axeId, axeData: firstSeries.flatMap((series) => series?.axeData ?? []) }];
  },
);

type Combine = (cell: number, points: number) => number;

const add: Combine = (cell, points) => cell + points;

function createZeroMatrix(quizz: Maybe<Quizz>): Matrix {
  const zeros = getDiagnosticThemeData(quizz).map(({ _id }) => [_id, 0] as const);
  return new Map(quizz?.diagnostic?.axes?.map(({ _id }) => [_id, new Map(zeros)]));
}

function score(matrix: Matrix, choice: Choice | undefined, combine: Combine) {
  for (const { _axisId, _themeId, points } of choice?.diagnosticInfos ?? []) {
    update(matrix, _axisId, _themeId, points ?? 0, combine);
  }
}

function update(matrix: Matrix, axisId: Id | undefined, themeId: Id | undefined, points: number, combine: Combine) {
  const row = matrix.get(axisId) ?? new Map<Id | undefined, number>();
  matrix.set(axisId, row.set(themeId, combine(row.get(themeId) ?? 0, points)));
}
