/*
 * Checks the seed as a whole rather than single functions. One database is built for the file and
 * read by the tests, which gather records from its tables or from `writeLessons` and filter them
 * down to the offenders. Comparing that list with an empty one makes a failure name the broken
 * paths or questions. Positive checks stand beside some of the filters, so that a search which
 * finds nothing cannot pass.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { getNotionFullTextContent } from '#/models/chapters/notions';
import {
  getFilesToDownloadInAvatars,
  getFilesToDownloadInConfigs,
  getFilesToDownloadInLessons,
  getFilesToDownloadInTracks,
} from '#/models/offline/discovery';
import type { Question } from '#/models/quizz/question';
import { getQuestionPool } from '#/models/quizz/quizzQuestions';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { buildAnswersResultsArray } from '#/models/quizz/rules/answerResults';
import { canBeAnswered } from '#/models/quizz/rules/canBeAnswered';
import { createDatabase } from '../../kit/database';
import { avatars } from '../avatars';
import { categories } from '../categories';
import { configs } from '../config';
import { lessons } from '../lessons';
import { rightSelection } from '../selections';
import { tracks } from '../tracks';
import { writeLessons } from './written';

const db = createDatabase({ lessonCount: 100 });
/**
 * These are the hand-written lessons alone, built afresh from the same database. The media tests
 * read the `lessons` table instead.
 */
const written = writeLessons(db);

test('every picture and sound that the seed names is on disk', () => {
  // The tables are searched as one JSON string, so a path is found however deeply it is nested,
  // even inside Markdown.
  const records = [lessons, tracks, categories, configs].map((table) => [...table(db).values()]);
  // A path ends at a quote, a closing bracket or a question mark: `(/media/figures/margin.png)`
  // yields `/media/figures/margin.png`. Without a match, `new Set(null)` is empty and the next
  // check fails.
  const urls = [...new Set(JSON.stringify(records).match(/\/media\/[^")?]+/g))];
  // A package is zipped from its folder when it is asked for.
  const onDisk = (url: string) => path.join(__dirname, '../..', url.replace(/(packages\/\w+)\.zip/, '$1'));

  expect(urls).toContain('/media/figures/margin.png');
  expect(urls.filter((url) => !existsSync(onDisk(url)))).toEqual([]);
});

test('a phone can keep whatever it finds to download in the seed, the figures too', () => {
  const urls = [
    ...getFilesToDownloadInLessons([...lessons(db).values()]),
    ...getFilesToDownloadInTracks([...tracks(db).values()]),
    ...getFilesToDownloadInConfigs([...configs(db).values()]),
    ...getFilesToDownloadInAvatars([...avatars(db).values()]),
  ].map(({ fileUrl }) => fileUrl);

  expect(urls).toEqual(expect.arrayContaining(['/media/figures/margin.png', '/media/avatars/walker.png']));
  expect(urls.filter((url) => !/\.(png|jpg|mp3|mp4)$/.test(url))).toEqual([]);
});

test('every question that counts has a right answer, a wrong one and an explanation', () => {
  const questions = written
    .flatMap(({ chapters }) => chapters ?? [])
    .flatMap(({ entryQuizz, quizz }) => [...getQuestionPool(entryQuizz), ...getQuestionPool(quizz)]);
  const isSound = (question: Question) => {
    // The question is answered with its own right selection, which the app's rules must then
    // accept.
    const results = buildAnswersResultsArray({ question, selectedChoices: rightSelection(question) });
    // This is undefined for questions without `choices`, such as gap fills, and they pass. An
    // empty list gives true and fails, as does a list with no wrong choice.
    const isAllGood = question.choices?.every(({ good }) => good);
    return (
      question.explanation &&
      !isAllGood &&
      canBeAnswered(question) &&
      isAnswerValid(question, { _questionId: question._id, results })
    );
  };

  expect(questions.filter((question) => !question.survey && !isSound(question))).toEqual([]);
});

test('the code of a locked lesson can be read in an open one', () => {
  const open = written.filter(({ activationMode }) => !activationMode);
  const text = open.flatMap(({ chapters }) => chapters?.map(getNotionFullTextContent)).join();
  const codes = written.flatMap(({ barcodes }) => barcodes ?? []);

  // Without this, the loop below would pass when no lesson has a barcode.
  expect(codes).not.toEqual([]);
  for (const { value } of codes) expect(text).toContain(value);
});
