/*
 * Two streams, one of camera reads and one of typed texts, lead to a single result and a single
 * miss. The returned handlers feed the streams, lookUpReads and lookUpTypedCodes turn them into
 * lookups, and settle writes the answers to the state. While a result stands, camera reads are
 * ignored until continueScan clears it; hasFocus also holds them back, until looseFocus.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Observable } from 'rxjs';
import { EMPTY, filter, switchMap, tap, throttleTime } from 'rxjs';
import { translate } from '#/i18n/translate';
import { toCodeCase } from '#/models/helpers/letterCase';
import { ACTIVATION_CODE_LENGTH } from '#/models/lessons/accessCodes';
import type { CodeLookupResult } from '#/services/content-lookup/lookup';
import { determineCodeType, searchFromCode } from '#/services/content-lookup/lookup';
import { defaultErrorToast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch } from '#/store/hooks';
import type { AppDispatch } from '#/store/types';
import { useRxSubject } from '#/views/components/hooks/useRxSubject';

const READ_THROTTLE_MS = 750;
const MISS_DURATION_MS = 2000;

/** Turns what the camera reads, and what the learner types, into the content that it opens. */
export function useCodeScanner() {
  const dispatch = useAppDispatch();
  const reads = useRxSubject<string>();
  const typedCodes = useRxSubject<string>();
  const [result, setResult] = useState<CodeLookupResult>();
  const [lessonCode, setLessonCode] = useState('');
  // An object, so that each miss is a new value and restarts the timer below: after camera misses
  // at 0 and 1500 ms the mark goes at 3500.
  const [miss, setMiss] = useState<{ from: 'camera' | 'keyboard' }>();
  const [allowScanner, setAllowScanner] = useState(true);

  useEffect(() => {
    const settle = (from: 'camera' | 'keyboard') => (found: CodeLookupResult | undefined) => {
      // The first find wins: a late answer from the other stream cannot replace content that is
      // already shown.
      if (found) setResult((shown) => shown ?? found);
      setMiss(found ? undefined : { from });
    };
    const subscription = lookUpReads(reads, dispatch).subscribe(settle('camera'));
    subscription.add(lookUpTypedCodes(typedCodes, dispatch).subscribe(settle('keyboard')));
    return () => subscription.unsubscribe();
  }, [reads, typedCodes, dispatch]);

  useEffect(() => {
    // A typed miss has no timer, as the wrong text still stands in the field; the next edit clears
    // it.
    if (miss?.from !== 'camera') return;
    defaultErrorToast({ text: translate('global-user:search.toast.noResultsByCode'), duration: MISS_DURATION_MS });
    const timer = setTimeout(() => setMiss(undefined), MISS_DURATION_MS);
    return () => clearTimeout(timer);
  }, [miss]);

  return {
    result,
    lessonCode,
    isWrongScan: miss?.from === 'camera',
    isWrongCode: miss?.from === 'keyboard',
    onBarCodeRead: ({ data }: { data: string }) => {
      if (allowScanner && !result) reads.next(data);
    },
    // Short texts are sent on too, since they make lookUpTypedCodes drop a lookup that is still
    // under way.
    handleCodeChange: (text: string) => {
      setLessonCode(text);
      setMiss(undefined);
      if (text.length >= ACTIVATION_CODE_LENGTH) Keyboard.dismiss();
      typedCodes.next(text);
    },
    hasFocus: () => setAllowScanner(false),
    looseFocus: () => setAllowScanner(true),
    // lookUpReads still remembers its last text, so a code just dismissed does not open again
    // while it stays in sight.
    continueScan: () => {
      setResult(undefined);
      setMiss(undefined);
    },
  };
}

/** A code that stays in sight is looked up once, unless the server could not be asked. */
function lookUpReads(reads: Observable<string>, dispatch: AppDispatch) {
  let lastText: string | undefined;
  return reads.pipe(
    throttleTime(READ_THROTTLE_MS),
    filter((text) => text !== lastText),
    switchMap((text) => {
      // Set before the answer comes, so that repeated reads are filtered out instead of restarting
      // the lookup.
      lastText = text;
      const forget = () => {
        lastText = undefined;
      };
      // The tap stands before toastOnFailure in order to see the error first. Forgetting the text
      // lets the next read of the same code try again.
      return dispatch(determineCodeType(text)).pipe(tap({ error: forget }), toastOnFailure());
    }),
  );
}

/** Any change of the text drops the answer to the earlier one. */
function lookUpTypedCodes(codes: Observable<string>, dispatch: AppDispatch) {
  return codes.pipe(
    switchMap((code) =>
      code.length < ACTIVATION_CODE_LENGTH
        ? EMPTY
        : dispatch(searchFromCode(toCodeCase(code), { isTyped: true })).pipe(toastOnFailure()),
    ),
  );
}
