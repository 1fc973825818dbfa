import { getCurrentPortal } from '#/models/portals/selectors';
import { useAppSelector } from '#/store/hooks';

import { useSignedInBundle } from '../root/signedInBundle';
import { getDueOverlay } from './getDueOverlay';
import { DueTerms, ReadOnlyTerms } from './termsOverlays';

/** Shows the one overlay that comes first, above the screens. Those that the login needs don't wait for the rest. */
export function AppModalsHost() {
  const kind = useAppSelector(getDueOverlay);
  const portal = useAppSelector(getCurrentPortal);
  const { code } = useSignedInBundle(false);

  if (kind === 'terms-due') return <DueTerms />;
  if (kind === 'terms') return <ReadOnlyTerms />;
  return code ? <code.SignedInOverlay kind={kind} portal={portal} /> : null;
}
