import type { Shape } from '#/models/helpers/shapes';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { Id } from '#/models/types';
import type { AppDispatch, GetState } from '#/store/types';

export type HttpMethod = 'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

type QueryValue = string | number | boolean | null | undefined;

/** Keys without a value are left out; a list repeats its key. */
export type Query = Readonly<Record<string, QueryValue | readonly QueryValue[]>>;

/** A request that is ready to be sent, any number of times. */
export type HttpRequest<Body = unknown> = {
  readonly method: HttpMethod;
  /** `undefined` when a value could not stand in the path: the request then fails with a 404, unsent. */
  readonly url: string | undefined;
  readonly query?: Query;
  readonly headers: Readonly<Record<string, string>>;
  /** Sent as JSON, unless it is a `FormData`. */
  readonly body?: unknown;
  /** Sent form-encoded, in the place of `body`. */
  readonly form?: Query;
  /** How long to wait for the answer, where that should be less than usual. */
  readonly timeoutMs?: number;
  /** The request is meant to outlive the page. */
  readonly isBeacon?: boolean;
  readonly accepts?: Shape;
  /** Never set: it carries the type of the answer. */
  readonly answer?: Body;
};

export type RequestSpec<Body = unknown> = (getApiUrl: ApiUrlFunction, context: RequestContext) => HttpRequest<Body>;

export type ApiUrlFunction = (version?: number) => string;

export type RequestContext = {
  readonly accessToken?: string | null;
  readonly locale?: string;
  readonly appName?: string;
  readonly appVersion?: string;
  readonly appFlavour?: string;
  readonly integrationType?: IntegrationType;
  readonly previewContext?: string;
  readonly _ownerMemberId?: Id;
  /** Only on the creator side, when a member acts for somebody else. */
  readonly actingUserId?: Id;
  readonly actingAuthorisationId?: Id;
  readonly actingUserGroupId?: Id;
};

export type ApiResponse<Body = unknown> = { readonly status: number; readonly body: Body };

type ErrorBody = {
  readonly code?: string;
  readonly message?: string;
  readonly params?: unknown;
  readonly [field: string]: unknown;
};

/** Plain data, and nothing of the request: it goes into actions and from there into the stored state. */
export type RequestError = {
  /** Absent when no answer came. */
  readonly status?: number;
  /** Absent also when a web page answered in the place of the server. */
  readonly response?: ApiResponse<ErrorBody | undefined>;
  readonly message: string;
  /** Marks every failure of a request, to tell it from a bug. */
  readonly isNetworkError: true;
};

export type Outcome<Body = unknown> =
  | { readonly error: RequestError; readonly response?: undefined }
  | { readonly error?: undefined; readonly response: ApiResponse<Body> };

export type ResponseHandler = <Body>(
  dispatch: AppDispatch,
  getState: GetState,
  outcome: Outcome<Body>,
  request: HttpRequest<Body>,
) => void;
