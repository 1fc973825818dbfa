/*
 * Turns a changing text into debounced requests and keeps their outcome in one state object. Texts
 * go through a subject into a pipeline, which drops short ones, waits for a pause, skips a repeat
 * and switches to the newest request. The state changes when a request starts, answers or throws,
 * and old results stay until new ones replace them.
 */
import { useEffect, useState } from 'react';
import {
  catchError,
  debounceTime,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  type Observable,
  retry,
  switchMap,
} from 'rxjs';
import { captureException } from '#/platform/reporting/crashReports';
import { useRxSubject } from '../hooks/useRxSubject';

type Search<Results> = {
  searchText: string | undefined;
  query: (text: string) => Observable<{ body: Results }> | undefined;
  debouncePeriod?: number;
  /** Only longer texts are searched. */
  minLength?: number;
  /** Hears of a `query` that throws. A request that fails is tried again until it succeeds. */
  onError?: (error: unknown) => void;
};

type SearchState<Results> = {
  readonly results: Results | readonly never[];
  readonly loading: boolean;
  readonly hasFetchedResults: boolean;
  readonly error: boolean;
};

const RETRY_DELAY_MS = 2000;

/** Searches as the learner types. Only `searchText` is followed: the other options stay as first given. */
export function useSearchQuery<Results>({ searchText, ...firstOptions }: Search<Results>) {
  // Kept from the first render, so that a `query` written inline does not rebuild the pipeline on
  // each render and lose a pending text.
  const [options] = useState(firstOptions);
  const texts = useRxSubject<string>();
  const [state, setState] = useState<SearchState<Results>>({
    results: [],
    loading: false,
    hasFetchedResults: false,
    error: false,
  });

  useEffect(() => {
    const { query, debouncePeriod = 750, minLength = 0, onError } = options;
    const update = (change: Partial<SearchState<Results>>) => setState((current) => ({ ...current, ...change }));

    // `defer` turns a throw of `query` into a stream error. `retry` covers the request alone, so a
    // throw is not tried again, and catching inside `switchMap` keeps the outer stream alive.
    const search = (text: string) =>
      defer(() => {
        const request = query(text);
        update({ loading: Boolean(request), hasFetchedResults: false, error: false });
        return request?.pipe(retry({ delay: RETRY_DELAY_MS })) ?? EMPTY;
      }).pipe(
        catchError((error) => {
          captureException(error);
          update({ loading: false, error: true });
          onError?.(error);
          return EMPTY;
        }),
      );

    const subscription = texts
      .pipe(
        filter((text) => text.length > minLength),
        debounceTime(debouncePeriod),
        distinctUntilChanged(),
        switchMap(search),
      )
      .subscribe(({ body }) => update({ results: body, loading: false, hasFetchedResults: true }));
    return () => subscription.unsubscribe();
  }, [texts, options]);

  // Stands after the subscribing effect: effects run in order, so the pipeline is listening when
  // the first text is sent.
  useEffect(() => {
    if (searchText) texts.next(searchText);
  }, [texts, searchText]);

  return state;
}
