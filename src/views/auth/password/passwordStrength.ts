import { type Translate, translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { calculateLevel, PASSWORD_VARIATIONS, scorePassword } from '#/models/auth/passwordScore';
import { kelvoraYellow500, white } from '#/views/components/theme/palette';

export type StrengthLevel = { readonly label: string; readonly labelColor: string; readonly activeBarColor: string };

const WEAK = '#EC3F40';
const AVERAGE = kelvoraYellow500;
export const STRONG_COLOR = '#38DFC1';

/** The nine levels, weakest first. A component passes its own `t`, so that the labels follow the language. */
export function getPasswordStrengthLevels(t: Translate = translate): readonly [StrengthLevel, ...StrengthLevel[]] {
  const level = (rank: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9, labelColor: string) => ({
    label: t(`global-user:login.passwordStrength.level${rank}`),
    labelColor,
    activeBarColor: white,
  });
  // biome-ignore format: a row for each colour
  return [
    level(1, WEAK), level(2, WEAK), level(3, WEAK),
    level(4, AVERAGE), level(5, AVERAGE), level(6, AVERAGE),
    level(7, STRONG_COLOR), level(8, STRONG_COLOR), level(9, STRONG_COLOR),
  ];
}

/** What a strength meter shows. `progress` is in per cent, and never so small that the bar vanishes. */
export function usePasswordStrength(password: string, minLength = 9) {
  const t = useTranslation();
  const score = scorePassword({ pass: password, minLength, limit: 100, variations: PASSWORD_VARIATIONS });
  return { ...calculateLevel(score, getPasswordStrengthLevels(t)), progress: score || 10 };
}
