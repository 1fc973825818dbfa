/*
 * Turns a request builder into a stream of one answer. The builder gets the context of the current
 * state, the headers are added, and the finished request goes to a sender, which wraps it in an
 * observable. On subscription the request is sent, its outcome passes through the response
 * handlers, and only then does the subscriber get it. So the handlers' actions are already
 * dispatched when a caller reacts to an error.
 */
import { firstValueFrom, Observable, type Subscriber } from 'rxjs';
import { captureException } from '#/platform/reporting/crashReports';
import { watchSession } from '#/store/session';
import type { AppDispatch, GetState, RootState } from '#/store/types';
import { send } from './send';
import type {
  ApiResponse,
  ApiUrlFunction,
  HttpRequest,
  Outcome,
  RequestContext,
  RequestSpec,
  ResponseHandler,
} from './types';

type Handlers = readonly ResponseHandler[];
type HeaderFunction = <Body>(request: HttpRequest<Body>, context: RequestContext) => HttpRequest<Body>;

/** The request is built at once, with the token and the owner of this instant, and sent on each subscription. */
export const requestAsObservable =
  (getApiUrl: ApiUrlFunction, getContext: (state: RootState) => RequestContext, handlers: Handlers) =>
  <Body>(dispatch: AppDispatch, getState: GetState, builder: RequestSpec<Body>) => {
    const context = getContext(getState());
    return doRequest(
      builder(getApiUrl, context),
      applyHeaders(context, [DefaultHeaders]),
      handlersAsObservable(dispatch, getState, handlers)<Body>,
    );
  };

export const doRequest = <Body, Result>(
  request: HttpRequest<Body>,
  addHeaders: (request: HttpRequest<Body>) => HttpRequest<Body>,
  sendRequest: (request: HttpRequest<Body>) => Result,
) => sendRequest(addHeaders(request));

export const applyHeaders =
  (context: RequestContext, headerFunctions: readonly HeaderFunction[]) =>
  <Body>(request: HttpRequest<Body>) =>
    headerFunctions.reduce((current, addHeaders) => addHeaders(current, context), request);

/**
 * Headers without a value are left out, so a context with no `appFlavour` sends no flavour header.
 * The others replace headers of the same name that the builder has set.
 */
export const DefaultHeaders: HeaderFunction = (request, context) => {
  const standard = Object.entries({
    'Accept-Language': context.locale,
    'x-kelvora-application': context.appName,
    'x-kelvora-application-version': context.appVersion,
    'x-kelvora-application-flavour': context.appFlavour,
    'x-kelvora-owner-member-id': context._ownerMemberId,
  }).filter((header): header is [string, string] => Boolean(header[1]));
  return { ...request, headers: { ...request.headers, ...Object.fromEntries(standard) } };
};

/**
 * Unsubscribing does not abort the request: the handlers still see its outcome. But the stream belongs to the session
 * in which it was made. Once that is over it sends nothing, and completes without a value, whatever the answer.
 */
export const handlersAsObservable =
  (dispatch: AppDispatch, getState: GetState, handlers: Handlers) =>
  <Body>(request: HttpRequest<Body>) => {
    // Taken when the stream is made, not on subscription: a retry or a late subscriber is still
    // held to the session whose token the request carries.
    const isSameSession = watchSession(getState);
    return new Observable<ApiResponse<Body>>((subscriber) => {
      if (!isSameSession()) return subscriber.complete();
      send(request).then((outcome) => {
        // The session may have ended during the wait. This check comes before the handlers, so a
        // late answer dispatches nothing into the session that followed. A logout by the handlers
        // themselves comes after it, and the subscriber still gets its error.
        if (!isSameSession()) return subscriber.complete();
        applyHandlers(dispatch, getState, handlers)(request, outcome);
        settleResponse(outcome, subscriber);
      });
    });
  };

/**
 * Rejects with the `RequestError` of a failed request. If the session has ended, the stream
 * completes empty and `firstValueFrom` rejects with RxJS's `EmptyError`, which is not a request
 * error.
 */
export const handlersAsPromise =
  (dispatch: AppDispatch, getState: GetState, handlers: Handlers) =>
  async <Body>(request: HttpRequest<Body>) =>
    (await firstValueFrom(handlersAsObservable(dispatch, getState, handlers)(request))).body;

export const applyHandlers =
  (dispatch: AppDispatch, getState: GetState, handlers: Handlers) =>
  <Body>(request: HttpRequest<Body>, outcome: Outcome<Body>) => {
    for (const handler of handlers) {
      // Caught for each handler, so that one that throws neither stops the next nor keeps the
      // subscriber from being settled, which would leave it waiting.
      try {
        handler(dispatch, getState, outcome, request);
      } catch (error) {
        captureException(error);
      }
    }
  };

export function settleResponse<Body>({ error, response }: Outcome<Body>, subscriber: Subscriber<ApiResponse<Body>>) {
  if (error) return subscriber.error(error);
  subscriber.next(response);
  subscriber.complete();
}
