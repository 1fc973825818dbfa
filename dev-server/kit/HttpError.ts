/** Thrown by a route to refuse its request. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly body: object = {},
  ) {
    super(`HTTP ${status}`);
  }
}

export function orNotFound<Row>(row: Row | undefined): Row {
  if (row === undefined) throw new HttpError(404, { message: 'Not found' });
  return row;
}
