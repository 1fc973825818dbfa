import type { QuizzName } from '#/models/quizz/quizz';
import type { ValueOf } from '#/models/types';
import type { ErrorCode } from './errorCodes';

export const QUALITY_REPORT_LINE_STATUS = { VALID: 'VALID', WARNING: 'WARNING', ERROR: 'ERROR' } as const;

/** The area of the editor that owns the element. */
export const EDIT_TYPES = {
  LESSON: 'LESSON',
  NOTION: 'CHAPTER',
  QUIZZ: 'QUIZZ',
  QUESTION: 'QUESTION',
  CONTENT: 'CONTENT',
  CONTENT_PAGE: 'CONTENT_PAGE',
  DIAGNOSTIC: 'DIAGNOSTIC',
  GENERAL_INFOS_DIFFUSION: 'GENERAL_INFOS_DIFFUSION',
} as const;

export type EditType = ValueOf<typeof EDIT_TYPES>;

/** Where an element sits in its lesson. Positions count from 0 unless said otherwise. */
export type Location = {
  readonly chapterIndex?: number;
  /** From 1: the chapter's own page has none. */
  readonly contentPageIndex?: number;
  readonly flashCardIndex?: number;
  readonly quizzType?: QuizzName;
  readonly questionIndex?: number;
  /** A check is given it from 0, a line holds it from 1. */
  readonly choiceIndex?: number;
};

/** The outcome of one rule for one element. */
export type QualityReportLine = Location & {
  readonly status: ValueOf<typeof QUALITY_REPORT_LINE_STATUS>;
  readonly editType: EditType;
  /** The rule that failed. */
  readonly code?: ErrorCode;
};

export type QualityReport = readonly QualityReportLine[];

const COPIED_FIELDS = [
  'quizzType',
  'code',
  'chapterIndex',
  'flashCardIndex',
  'contentPageIndex',
  'questionIndex',
] as const;

export function buildQualityReportLine(fields: QualityReportLine): QualityReportLine {
  const { status, editType, choiceIndex } = fields;
  const given = COPIED_FIELDS.filter((name) => fields[name] !== undefined).map((name) => [name, fields[name]]);
  return {
    status,
    editType,
    ...Object.fromEntries(given),
    ...(choiceIndex !== undefined && { choiceIndex: choiceIndex + 1 }),
  };
}

/** Warnings never block. */
export const isReportValid = (report: QualityReport) =>
  report.every(({ status }) => status !== QUALITY_REPORT_LINE_STATUS.ERROR);
