import type { MarkerParams } from '#/navigation/routes/routeParams';

/** The marker's position among a route's parameters. Those of a reloaded page are texts. */
export function readMarker(params: MarkerParams | undefined) {
  const position = Number(params?.markerPosition ?? Number.NaN);
  return position >= 0 && Number.isFinite(position) ? position : undefined;
}
