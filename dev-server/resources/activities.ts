import type { UserActivity } from '#/models/activities/userActivity';
import type { Id } from '#/models/types';
import { HttpError, orNotFound } from '../kit/HttpError';
import { newId } from '../kit/ids';
import type { Platform } from '../kit/platform';
import { activities, type StoredActivity } from '../seed/activities';

export function mountActivities({ api, db }: Platform) {
  const activitiesOf = (userId: Id) => [...activities(db).values()].filter(({ _userId }) => _userId === userId);

  const save = (activity: StoredActivity) => {
    activities(db).set(activity._id, activity);
    return activity;
  };

  api.post<UserActivity>('/v1/{scope}/me/user-activity', ({ body: { toCreate: _, ...activity }, user }) => {
    if (!activity.type || !activity.startDate || !activity.duration) {
      throw new HttpError(400, { message: 'An activity needs a type, a start date and a duration' });
    }
    return save({ ...activity, _id: newId(), _userId: user._id });
  });

  api.get('/v1/{scope}/me/user-activity', ({ query, user }) => {
    const found = activitiesOf(user._id).filter(({ lmsSync }) => !(lmsSync && query('toSynchronise') === 'true'));
    return found.length > 0 ? [{ _id: user._id, activities: found }] : [];
  });

  api.post('/v1/{scope}/me/user-activity/:id/synced', ({ param, user }) =>
    save({ ...orNotFound(activitiesOf(user._id).find(({ _id }) => _id === param('id'))), lmsSync: true }),
  );
}
