/*
 * Builds the check for a ranking row from the shared identity fields and three numeric ones.
 */
import { dispensable } from '#/models/helpers/fieldShapes';
import { isNumber, recordWith } from '#/models/helpers/shapes';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';

export const isScoreboardRow = recordWith({
  ...IDENTITY_FIELDS,
  ...dispensable(isNumber, ['score', 'rank', 'nbLessonsActive']),
});
