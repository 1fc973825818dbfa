/*
 * Orders tips by title, moods or views, and picks those that a learner has started or finished.
 * `sortTipsBySocialFilter` ties these together: it sorts by title first, then hands that list to
 * the one selector that fits the filter. Progress comes from `findViewing`, which looks a tip up
 * by its server id.
 */
import { type Collection, EMPTY_LIST, toList } from '#/models/helpers/collections';
import { sortByNumber, sortByText } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import { CONTENT_FILTERS } from '#/models/lessons/lessonEnums';
import type { ById } from '#/models/types';
import type { Tip } from '../tip';
import { getTipTitle } from '../tipContent';
import { getTipNbView, getTipTotalMoods } from '../tipDisplay';
import type { TipsActive } from '../viewings/tipsActive';
import { isTipComplete } from '../viewings/viewingSelectors';

type Tips = Collection<Tip>;
type Viewings = ById<TipsActive> | undefined;

export const sortTipsByTitle = memo((tips: Tips) => sortByText(toList(tips), getTipTitle));

export const getTopRatedTips = memo((tips: Tips) => sortByNumber(toList(tips), getTipTotalMoods));

export const getMostViewedTips = memo((tips: Tips) => sortByNumber(toList(tips), getTipNbView));

/**
 * A viewing must exist before completion is asked about, so a tip that was never opened is left
 * out instead of passing as "not complete".
 */
export const getStartedButNotAchievedTips = memo((tips: Tips, viewings: Viewings) =>
  toList(tips).filter((tip) => findViewing(tip, viewings) && !isTipComplete(findViewing(tip, viewings))),
);

export const getAchievedTips = memo((tips: Tips, viewings: Viewings) =>
  toList(tips).filter((tip) => isTipComplete(findViewing(tip, viewings))),
);

type SocialOrder = { tips: Tips; tipsActive?: Viewings; socialFilter?: unknown };

/** What the filter does not tell apart comes by title. */
export function sortTipsBySocialFilter({ tips, tipsActive, socialFilter }: SocialOrder): readonly Tip[] {
  // The branches below work on this list and not on `tips`, so the two filters on viewings hand
  // back their tips in title order.
  const byTitle = sortTipsByTitle(tips);
  switch (socialFilter) {
    case CONTENT_FILTERS.TOP_RATED:
      return getTopRatedTips(byTitle);
    case CONTENT_FILTERS.MOST_VIEWED:
      return getMostViewedTips(byTitle);
    case CONTENT_FILTERS.ACTIVE:
      return getStartedButNotAchievedTips(byTitle, tipsActive);
    case CONTENT_FILTERS.ACHIEVED:
      return getAchievedTips(byTitle, tipsActive);
    // These three give no tips at all, whereas an absent or unknown filter reaches the default and
    // keeps them all.
    case CONTENT_FILTERS.INCOMING_SESSIONS:
    case CONTENT_FILTERS.FAVORITE:
    case CONTENT_FILTERS.FEATURED:
      return EMPTY_LIST;
    default:
      return byTitle;
  }
}

/**
 * A tip that the server does not have yet has no `_id`, so no viewing can be found for it.
 */
export const findViewing = (tip: Tip, viewings: Viewings) => (tip._id ? viewings?.[tip._id] : undefined);
