import path from 'node:path';
import express, { type Response } from 'express';
import { getPage } from '#/models/chapters/chapterPages';
import { getNotionVideoSubtitles } from '#/models/chapters/notions';
import { getLinkKind } from '#/models/links/getLinkKind';
import type { Database } from '../../kit/database';
import { HttpError, orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { findUserByToken } from '../../kit/tokens';
import { activeLessons, attemptsOf } from '../../seed/activeLessons';
import { lessonsOf, openLesson } from '../catalogue/lessonAccess';

const LIBRARIES = ['three', 'jszip', 'jszip-utils', 'fflate'];

/** What players and web views open by themselves. Having no headers to send, they put the token in the address. */
export function mountPageContents({ api, app, db }: Platform) {
  api.public.get('/v1/{scope}/lessons/:id/chapters/:chapterId/contentPage/:index/subtitles.vtt', ({ param, query }) => {
    const lesson = openLesson(db, authenticate(db, query('access_token'))._id, param('id'));
    const chapter = lesson.chapters?.find(({ _id }) => _id === param('chapterId'));
    const subtitles = orNotFound(getNotionVideoSubtitles(getPage(chapter, Number(param('index')))));
    return (response: Response) => response.type('text/vtt').send(subtitles);
  });

  // The platform's own reader turns office documents into pages. This one only names them, and passes all else on.
  api.public.get('/v1/user/docs-reader', ({ query }) => {
    authenticate(db, query('access_token'));
    const docUrl = query('docUrl') ?? '';
    if (getLinkKind(docUrl) !== 'web') throw new HttpError(400, { message: 'Not the address of a document' });
    const [, name] = /([^/]+\.(?:docx?|pptx?|xlsx?|od[pst]))$/i.exec(new URL(docUrl).pathname) ?? [];
    return (response: Response) =>
      name
        ? response.type('text').send(`${decodeURIComponent(name)}\n\nThe platform shows it here.`)
        : response.redirect(docUrl);
  });

  app.get('/media/activities/:name.html', (request, _response, next) => {
    authenticate(db, request.query.access_token);
    next();
  });

  // Where the outside course of the seed reports, as its platform would.
  api.post<{ page: string; score: number }>('/v1/user/external-tracking/results', ({ user, body }) => {
    const lesson = lessonsOf(db, user._id).find(({ chapters }) => chapters?.[0]?.webContentUrl === body.page);
    const attempt = orNotFound(
      attemptsOf(db, user._id).find(({ _lessonId, isArchived }) => _lessonId === lesson?._id && !isArchived),
    );
    const stats = { ...attempt.stats, success: body.score >= 50, isPerfectScore: body.score === 100 };
    activeLessons(db).set(attempt.clientId, { ...attempt, achieved: 100, score: body.score, stats, lastDate: now() });
  });

  // On a device the page of the 3D viewer has no origin that could be named.
  app.use(['/npm', '/media/models'], (_request, response, next) => {
    response.set('access-control-allow-origin', '*');
    next();
  });
  for (const name of LIBRARIES) {
    const folder = path.join(__dirname, '../../../node_modules', name);
    app.use(`/npm/${name}@:version`, express.static(folder, { fallthrough: false, maxAge: '1y' }));
  }
}

function authenticate(db: Database, token: unknown) {
  const user = findUserByToken(db, String(token));
  if (!user) throw new HttpError(401, { message: 'Unauthorized' });
  return user;
}
