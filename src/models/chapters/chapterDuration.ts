import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';
import { memo } from '#/models/helpers/memo';
import { sumBy } from '#/models/helpers/numbers';
import type { Quizz } from '#/models/quizz/quizz';
import type { Maybe } from '#/models/types';
import { type Chapter, CONTENT_PAGE_TYPES, type ContentPageType } from './chapter';
import { getChapterNotions } from './chapterPages';
import type { Video } from './pageContents';

dayjs.extend(duration);
dayjs.extend(relativeTime);

const SECONDS_FOR = { word: 0.5, question: 20, videoOfUnknownLength: 60, flashCard: 20, infographic: 20, slide: 5 };

/** In seconds: the author's figure, or an estimate. */
export const getChapterDuration = memo(
  (chapter: Maybe<Chapter>): number =>
    chapter?.overrideDuration ||
    SECONDS_FOR.word * countWords(chapter) +
      SECONDS_FOR.question * (countAsked(chapter?.entryQuizz) + countAsked(chapter?.quizz)) +
      getVideoDuration(chapter) +
      SECONDS_FOR.flashCard * getNbFlashCards(chapter) +
      SECONDS_FOR.infographic * getNbInfographies(chapter) +
      SECONDS_FOR.slide * getNbrStorySlide(chapter),
);

export const getReadableChapterDuration = (chapter: Maybe<Chapter>, locale?: string) =>
  humanizeSeconds(getChapterDuration(chapter), locale);

/** A rough amount with its unit, such as "4 minutes". */
export const humanizeSeconds = (seconds: number, locale = dayjs.locale()) =>
  dayjs.duration(seconds, 'seconds').locale(locale).humanize();

/** A chapter without a text of its own counts none, whatever its pages hold. */
export function countWords(chapter: Maybe<Chapter>): number {
  if (!chapter?.content) return 0;
  return sumBy(getChapterNotions(chapter), ({ content }) => (content ? content.split(/\r\n|[\r\n ]/).length : 0));
}

/** In seconds. */
export const getVideoDuration = (chapter: Maybe<Chapter>) =>
  sumBy(
    getChapterNotions(chapter).flatMap(({ video }) => video ?? []),
    (video) => getStatedSeconds(video) || SECONDS_FOR.videoOfUnknownLength,
  );

export const getNbFlashCards = (chapter: Maybe<Chapter>) =>
  sumBy(pagesOfType(chapter, CONTENT_PAGE_TYPES.FLASHCARDS), ({ flashCards }) => flashCards?.length ?? 0);

export const getNbInfographies = (chapter: Maybe<Chapter>) =>
  pagesOfType(chapter, CONTENT_PAGE_TYPES.INFOGRAPHIE).length;

export const getNbrStorySlide = (chapter: Maybe<Chapter>) =>
  sumBy(pagesOfType(chapter, CONTENT_PAGE_TYPES.SLIDESHOW), ({ slideshow }) => slideshow?.length ?? 0);

/** A timeline, which has no file of its own, states its length in milliseconds. */
const getStatedSeconds = ({ value, videoMetaData }: Video) =>
  (videoMetaData?.duration ?? 0) / (!value && videoMetaData?.timeline?.length ? 1000 : 1);

const pagesOfType = (chapter: Maybe<Chapter>, type: ContentPageType) =>
  getChapterNotions(chapter).filter((notion) => notion.type === type);

const countAsked = (quizz: Maybe<Quizz>) => (quizz?.random && quizz.questionNumber) || (quizz?.questions?.length ?? 0);
