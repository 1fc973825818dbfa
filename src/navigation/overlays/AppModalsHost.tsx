import { useAppSelector } from '#/core/store/hooks';
import { getDueOverlay } from './getDueOverlay';
import { DueTerms, ReadOnlyTerms } from './termsOverlays';

/** Shows the one overlay that comes first, above the screens. Those that the login needs don't wait for the rest. */
export function AppModalsHost() {
  const kind = useAppSelector(getDueOverlay);

  if (kind === 'terms-due') return <DueTerms />;
  if (kind === 'terms') return <ReadOnlyTerms />;
  return null;
}
