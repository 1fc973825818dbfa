import { useState } from 'react';
import { PORTALS } from '#/models/portals/portals';
import { getCurrentPortal } from '#/models/portals/selectors';
import { useAppSelector } from '#/store/hooks';
import { useSignedInBundle } from '../root/signedInBundle';
import { getDueOverlay, type OverlayKind } from './getDueOverlay';
import { DueTerms, ReadOnlyTerms } from './termsOverlays';

/** Shows the one overlay that comes first, above the screens. Those that the login needs don't wait for the rest. */
export function AppModalsHost() {
  const [failed, setFailed] = useState<readonly OverlayKind[]>([]);
  const kind = useAppSelector((state) => getDueOverlay(state, failed));
  const portal = useAppSelector(getCurrentPortal);
  const { code } = useSignedInBundle(false);

  // Whoever turns back from a gate may be asked whether they mean it.
  const isGate = kind === 'terms-due' || kind === 'account-validation';
  const question = isGate && portal?.type === PORTALS.DELETION_MODAL ? portal : undefined;
  return (
    <>
      {kind === 'terms-due' && <DueTerms />}
      {kind === 'terms' && <ReadOnlyTerms />}
      {code && kind !== 'terms-due' && kind !== 'terms' && (
        <code.SignedInOverlay kind={kind} portal={portal} onFailure={() => kind && setFailed([...failed, kind])} />
      )}
      {code && question && <code.SignedInOverlay kind={undefined} portal={question} />}
    </>
  );
}
