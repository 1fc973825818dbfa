import type { Translate } from '#/i18n/translate';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Maybe } from '#/models/types';

/** "1 pt", "1.5k pts". */
export const formatPoints = (t: Translate, score: Maybe<number>) =>
  `${formatNumberWithUnits({ num: score })} ${t('global-user:pointShort', { count: score ?? 0 })}`;
