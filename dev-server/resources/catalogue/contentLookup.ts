import { orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { sessions } from '../../seed/sessions';
import { TRACK_CODES, tracks } from '../../seed/tracks';
import { lessonsOf } from './lessonAccess';

export function mountContentLookup({ api, db }: Platform) {
  api.get('/v1/{scope}/content/bycode/:code', ({ user, param }) => {
    const code = param('code').toUpperCase();
    const isCode = (value: string | undefined) => value?.toUpperCase() === code;
    const open = lessonsOf(db, user._id);
    return toAnswer({
      lesson: open.find(({ barcodes }) => barcodes?.some(({ value }) => isCode(value))),
      lessonSession: [...sessions(db).values()].find(
        (session) => isCode(session.code) && open.some(({ _id }) => _id === session._lessonId),
      ),
      track: tracks(db).get(TRACK_CODES.get(code) ?? ''),
    });
  });

  api.get('/v1/{scope}/content/byid/:id', ({ user, param }) =>
    toAnswer({
      lesson: lessonsOf(db, user._id).find(({ _id }) => _id === param('id')),
      track: tracks(db).get(param('id')),
    }),
  );
}

/** The first kind that has a record. */
function toAnswer(byKind: Record<string, object | undefined>) {
  const [type, data] = orNotFound(Object.entries(byKind).find(([, record]) => record));
  return { type, data };
}
