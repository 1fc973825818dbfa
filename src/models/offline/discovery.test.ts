/*
 * Checks which addresses the discovery functions collect from lessons and avatars, in which order
 * and with which extension, and how sizes are written. Short words stand in for addresses, so each
 * expected list shows what was found and what was passed over.
 */
import type { Lesson } from '#/models/lessons/lesson';
import {
  getFilesToDownloadInAvatars,
  getFilesToDownloadInLessons,
  getFilesToDownloadInSingleLesson,
} from './discovery';
import { getHumanFileSize } from './fileLists';

/**
 * Has no MIME type, so the extension falls back to "jpg".
 */
const picture = (url: string, type = 'site') => [{ type, url }];

it('finds the media of a lesson in the order of its pages, and nothing that is streamed or embedded', () => {
  // "thumbnail" has an unwanted size, the PNG data address is already inline, "captioned" has text
  // in its brackets, and "streamed" is not of the generic type: none of them may appear below.
  const lesson: Lesson = {
    _id: 'lesson',
    images: [
      { type: 'mobile', url: 'cover', mimetype: 'image/png' },
      ...picture('thumbnail', 'small'),
      ...picture('data:image/png;base64,AAAA'),
    ],
    chapters: [
      {
        _id: 'chapter',
        content: '![](inline) [audio](sound) ![photo](captioned)',
        contentPages: [
          { _id: 'a', type: 'video', video: [{ type: 'generic', value: 'film' }] },
          { _id: 'b', type: 'video', video: [{ type: 'youtube', value: 'streamed' }] },
          { _id: 'c', type: 'podcast', audio: [{ type: 'generic', value: 'talk' }] },
          {
            _id: 'd',
            flashCards: [{ backContent: { images: picture('back') } }],
            slideshow: [{ icons: picture('slide') }],
          },
        ],
        quizz: {
          questions: [
            {
              _id: 'q',
              choices: [{ value: 0, icons: picture('choice') }],
              swipeCards: { cards: [{ icons: picture('card') }] },
            },
          ],
        },
      },
    ],
  };
  const entries = getFilesToDownloadInSingleLesson(lesson, { priority: true });

  // The cover alone declares a MIME type, hence its "png"; the sounds and the film get theirs from
  // the place where they were found.
  expect(entries.map(({ fileUrl, fileExtension }) => `${fileUrl}.${fileExtension}`).join(' ')).toBe(
    'cover.png inline.jpg sound.mp3 film.mp4 talk.mp3 back.jpg slide.jpg choice.jpg card.jpg',
  );
  // The owner is the lesson, not the chapter or page that holds the file.
  expect(entries[0]).toMatchObject({ ids: ['lesson'], priority: true });
});

it('begins with the lessons that were updated longest ago', () => {
  const lessons = ['2026-02-01', undefined, '2026-01-01'].map((lastUpdate, position) => ({
    _id: `lesson ${position}`,
    lastUpdate,
    images: picture(String(position)),
  }));
  // Position 1 has no date and sorts as the oldest, then comes January (2), then February (0).
  expect(getFilesToDownloadInLessons(lessons).map(({ fileUrl }) => fileUrl)).toEqual(['1', '2', '0']);
});

it('takes one small picture of each avatar', () => {
  const avatars = {
    a: { _id: 'a', images: [...picture('large'), ...picture('small', 'site-low-res')] },
    b: { _id: 'b' },
  };
  // "large" is passed over for its type, and avatar b, without images, adds nothing.
  expect(getFilesToDownloadInAvatars(avatars)).toEqual([
    { fileUrl: 'small', fileExtension: 'jpg', ids: ['a'], priority: true },
  ]);
});

it('writes sizes for people', () => {
  expect([999, 1000, 1_500_000].map(getHumanFileSize)).toEqual(['999 B', '1.0 kB', '1.5 MB']);
});
