import { EMPTY_LIST } from '#/models/helpers/collections';
import { toCodeCase } from '#/models/helpers/letterCase';
import { memo } from '#/models/helpers/memo';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import { type Actives, isLessonVisible } from './availability';
import type { Lesson, LessonCode, Lessons } from './lesson';

export const getAllLessonCodes = (lesson: Lesson | undefined): readonly LessonCode[] => lesson?.barcodes ?? EMPTY_LIST;

const codesOfType = (type: LessonCode['barCodeType']) =>
  memo((lesson: Lesson | undefined) => getAllLessonCodes(lesson).filter((code) => code?.barCodeType === type));

export const getLessonBarCodes = codesOfType('barcode');
export const getLessonQrCodes = codesOfType('qr');

/** Compares exactly, letter case included. */
export const isCodeRelatedToLesson = (lesson: Lesson | undefined, code: string | undefined) =>
  Boolean(code) && getAllLessonCodes(lesson).some((entry) => entry?.value === code);

/** Also finds a lesson that stays hidden until its code is given. */
export const searchLessonByCode = (
  lessons: Lessons | undefined,
  code: string | undefined,
  actives: Actives | undefined,
  integrationType?: IntegrationType,
  hasCode = isCodeRelatedToLesson,
) =>
  lessons?.find(
    (lesson) =>
      hasCode(lesson, code) && (lesson.visibilityMode === 'code' || isLessonVisible(lesson, actives, integrationType)),
  );

export const ACTIVATION_CODE_LENGTH = 6;

/** For a code that somebody has typed or put in a link: its letter case does not count. */
export const isActivationCodeOf = (lesson: Lesson | undefined, code: string | undefined) =>
  code !== undefined &&
  code.length >= ACTIVATION_CODE_LENGTH &&
  getAllLessonCodes(lesson).some((entry) => toCodeCase(entry?.value ?? '') === toCodeCase(code));
