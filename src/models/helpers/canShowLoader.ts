import { isEmpty } from './collections';

/** A list shows its loader only while it has nothing else to show and may still get something. */
export function canShowLoader({
  data,
  hasFetch,
  isLoading,
}: {
  data: object | null | undefined;
  hasFetch?: boolean;
  isLoading?: boolean;
}): boolean {
  return isEmpty(data) && (!hasFetch || Boolean(isLoading));
}
