import { existsSync } from 'node:fs';
import path from 'node:path';
import { getNotionFullTextContent } from '#/models/chapters/notions';
import { createDatabase } from '../../kit/database';
import { categories } from '../categories';
import { configs } from '../config';
import { lessons } from '../lessons';
import { tracks } from '../tracks';
import { writeLessons } from './written';

const db = createDatabase({ lessonCount: 100 });
const written = writeLessons(db);

test('every picture and sound that the seed names is on disk', () => {
  const records = [lessons, tracks, categories, configs].map((table) => [...table(db).values()]);
  const urls = [...new Set(JSON.stringify(records).match(/\/media\/[^")]+/g))];

  expect(urls).toContain('/media/figures/margin.svg');
  expect(urls.filter((url) => !existsSync(path.join(__dirname, '../..', url)))).toEqual([]);
});

test('every question has a right choice, a wrong one and an explanation', () => {
  const questions = written
    .flatMap(({ chapters }) => chapters ?? [])
    .flatMap(({ entryQuizz, quizz }) => [...(entryQuizz?.questions ?? []), ...(quizz?.questions ?? [])]);
  const faulty = questions.filter(
    ({ choices, explanation }) => !explanation || new Set(choices?.map(({ good }) => good)).size !== 2,
  );

  expect(faulty.map(({ title }) => title)).toEqual([]);
});

test('the code of a locked lesson can be read in an open one', () => {
  const open = written.filter(({ activationMode }) => !activationMode);
  const text = open.flatMap(({ chapters }) => chapters?.map(getNotionFullTextContent)).join();
  const codes = written.flatMap(({ barcodes }) => barcodes ?? []);

  expect(codes).not.toEqual([]);
  for (const { value } of codes) expect(text).toContain(value);
});
