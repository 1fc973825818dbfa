/*
 * Defines lessons whose content lies outside the seed, in packages or on a web page. `scormPage`
 * makes a chapter from a name and a folder: 'ladders' leads to `/media/packages/ladders.zip`.
 * These chapters have no quizzes of their own, so `buildLesson` counts no questions for them.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import type { ChapterDraft, WrittenLesson } from '../builders';

// Courses that were made elsewhere: SCORM packages, and one that another platform plays.

export const scormPage = (name: string, folder: string): ChapterDraft => ({
  name,
  type: 'scorm-offline',
  scormContent: { url: `/media/packages/${folder}.zip`, indexName: 'index.html', scormMaxScore: 50 },
});

/**
 * The two questions in the summary belong to the package, so `nbQuestions` is 0 here.
 */
export const ladders: WrittenLesson = {
  title: 'Up the stepladder',
  summary: 'Most falls in a shop are from less than two metres. Two pages and two questions.',
  author: 'tomas',
  categories: [categoryIdOf('workplaceSafety')],
  lastUpdate: daysAgo(210),
  maxRetry: 3,
  metrics: { score: 3.6, ratings: 3, share: 0, view: 7 },
  chapters: [scormPage('Up the stepladder', 'ladders')],
};

/**
 * The lesson and its only chapter have the same title, written twice.
 */
export const parcels: WrittenLesson = {
  title: 'Packing a lamp',
  summary: 'So that it arrives the way it left.',
  author: 'omar',
  categories: [categoryIdOf('products')],
  lastUpdate: daysAgo(220),
  maxRetry: 3,
  metrics: { score: 3.5, ratings: 2, share: 0, view: 6 },
  chapters: [scormPage('Packing a lamp', 'parcels')],
};

/**
 * Two packages make two chapters, so `nbNotions` is 2.
 */
export const shopDay: WrittenLesson = {
  title: 'From open to close',
  summary: 'The morning round and the evening one, each with its list to tick.',
  author: 'omar',
  categories: [categoryIdOf('selling')],
  lastUpdate: daysAgo(215),
  maxRetry: 3,
  metrics: { score: 3.7, ratings: 3, share: 0, view: 8 },
  chapters: [scormPage('The morning round', 'opening'), scormPage('Lights out', 'closing')],
};

/**
 * Differs from the packages in its chapter type and in `useExternalResults`, and sets no
 * `maxRetry`.
 */
export const recycling: WrittenLesson = {
  title: 'Where old bulbs go',
  summary: 'A short course by our recycling partner.',
  author: 'tomas',
  categories: [categoryIdOf('products')],
  useExternalResults: true,
  lastUpdate: daysAgo(230),
  metrics: { score: 3.4, ratings: 2, share: 0, view: 5 },
  chapters: [
    {
      name: 'Where old bulbs go',
      type: 'web-content',
      webContentUrl: '/media/activities/recycling.html',
      webContentMetadata: { hasExternalTrackingData: true, source: 'talentsoft', xframeOptionsAllowed: true },
    },
  ],
};
