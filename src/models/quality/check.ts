import { type ErrorCode, WARNING_CODES } from './errorCodes';
import { buildQualityReportLine, type EditType, type Location, type QualityReportLine } from './reportLine';

export type Check<Subject> = (context: Subject & Location) => QualityReportLine;

/** One test of a check: its code when it fails. Written as `hasFailed && CODE`. */
export type Fault = ErrorCode | false;

export type MaxLength = { readonly maxLength: number };
export type MinLength = { readonly minLength: number };
export type MinItemCount = { readonly minItemCount: number };

/** A check gives one line, and the first of its tests that fails decides it. */
export const defineCheck =
  <Subject>(editType: EditType, test: (subject: Subject) => readonly Fault[]): Check<Subject> =>
  (context) =>
    lineFor(editType, context, test(context).find(Boolean));

/** Without a fault, the line is a valid one. */
export function lineFor(editType: EditType, location: Location, fault?: Fault): QualityReportLine {
  const status = !fault ? 'VALID' : WARNING_CODES.has(fault) ? 'WARNING' : 'ERROR';
  return buildQualityReportLine({ ...location, status, editType, code: fault || undefined });
}

/** Of a text or a list. What is missing is empty, and texts are not trimmed. */
export const size = (value: { readonly length: number } | null | undefined) => value?.length ?? 0;
