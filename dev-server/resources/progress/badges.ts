/*
 * Serves the badge rules and lets users mark a badge they have won as read.
 */
import { orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { badgeRules, badgesOf, wonBadges } from '../../seed/badges';

export function mountBadges({ api, db }: Platform) {
  api.get('/v1/{scope}/badges-rules/:size/:page', () => [...badgeRules(db).values()]);

  api.post('/v1/{scope}/badges/:id/read', ({ user, param }) => {
    // The search covers the caller's own badges only, and a changed copy replaces the stored one,
    // so reading twice gives the same result.
    const badge = { ...orNotFound(badgesOf(db, user._id).find(({ _id }) => _id === param('id'))), acknowledged: true };
    wonBadges(db).set(badge._id, badge);
    return badge;
  });
}
