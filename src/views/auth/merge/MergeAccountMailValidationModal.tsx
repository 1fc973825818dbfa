import Mail from 'lucide-react-native/icons/mail';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Id } from '#/models/types';
import { getAccountMergeTokenId, getFirstDuplicateAccountUserId } from '#/models/user/accountMerge';
import {
  checkMergeStatusAndFetchData,
  initMergeProcessAndUpdateData,
  sendMergeEmailAndUpdateData,
} from '#/services/auth/mergeActions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { pollingOnComplete } from '#/services/request/pollingOnComplete';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { LoaderOverlay } from '#/views/components/loaders/LoaderOverlay';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { CardButton, CardCloseButton, CardColumn, CardText, CardTitle } from '../cards/accountCards';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { useMergeOverlay } from './useMergeOverlay';

const TEXTS = 'global-user:mergeAccount.mailValidationModal';
const POLL_INTERVAL_MS = 5000;

/** Offers to merge the learner's accounts, and then waits until the link in the e-mail has been followed. */
export function MergeAccountMailValidationModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const mergeIntoUserId = useAppSelector(getFirstDuplicateAccountUserId);
  const mergeTokenId = useAppSelector(getAccountMergeTokenId);
  const { hasBegun, transition, close } = useMergeOverlay();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!mergeTokenId) return;
    const observableFn = () => dispatch(checkMergeStatusAndFetchData({ mergeTokenId }));
    const polling = fireAndForget(pollingOnComplete({ observableFn, interval: POLL_INTERVAL_MS }));
    return () => polling.unsubscribe();
  }, [dispatch, mergeTokenId]);

  // The offer is meant to be taken up, but must not lock out who cannot.
  const canClose = hasBegun || hasFailed;
  return (
    <RisingCard label={t(`${TEXTS}.validationTitle`)} transition={transition} onDismiss={canClose ? close : undefined}>
      {mergeTokenId ? (
        <MergeAccountValidationView mergeTokenId={mergeTokenId} />
      ) : (
        mergeIntoUserId && (
          <MergeAccountInitView mergeIntoUserId={mergeIntoUserId} onFailure={() => setHasFailed(true)} />
        )
      )}
      {canClose && <CardCloseButton onPress={close} />}
    </RisingCard>
  );
}

function MergeAccountInitView({ mergeIntoUserId, onFailure }: { mergeIntoUserId: Id; onFailure: () => void }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const email = useAppSelector((state) => state.userProfile.email);
  const { isLoading, run } = useSingleRequest();
  const begin = () =>
    run(() => dispatch(initMergeProcessAndUpdateData({ mergeIntoUserId })), {
      onFailure(failure) {
        toastFailure(failure);
        onFailure();
      },
    });

  return (
    <>
      <CardColumn>
        <Mail size={70} strokeWidth={1.25} color={mainColor} aria-hidden />
        <CardTitle color={mainColor}>{t(`${TEXTS}.initTitle`)}</CardTitle>
        <CardText>{t(`${TEXTS}.initTextFirstPart`)}</CardText>
        <CardText isBold>{email}</CardText>
        <CardText>{t(`${TEXTS}.initTextSecondPart`)}</CardText>
        <CardText isBold>{email}</CardText>
        <CardButton
          text={t('global-user:mergeAccount.sendEmailBtn')}
          bgColor="#18AB27"
          textColor={white}
          disableHover
          disabled={isLoading}
          onPress={begin}
        />
      </CardColumn>
      {isLoading && <Busy text={t('global-user:mergeAccount.loaderSendEmail')} />}
    </>
  );
}

function MergeAccountValidationView({ mergeTokenId }: { mergeTokenId: Id }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const email = useAppSelector((state) => state.userProfile.email);
  const check = useSingleRequest();
  const send = useSingleRequest();
  const isBusy = check.isLoading || send.isLoading;

  return (
    <>
      <CardColumn>
        <Mail size={70} strokeWidth={1.25} color={bodyText} aria-hidden />
        <CardTitle color={bodyText}>{t(`${TEXTS}.validationTitle`)}</CardTitle>
        <CardText>{t(`${TEXTS}.validationText`)}</CardText>
        <CardText isBold>{email}</CardText>
        <CardButton
          text={t('global-user:mergeAccount.validationBtn')}
          disableHover
          disabled={isBusy}
          onPress={() => check.run(() => dispatch(checkMergeStatusAndFetchData({ mergeTokenId })))}
        />
        <LinkButton
          text={t('global-user:mergeAccount.sendEmailAgainBtn')}
          textColor={mainColor}
          disabled={isBusy}
          onPress={() => send.run(() => dispatch(sendMergeEmailAndUpdateData()), { onFailure: toastFailure })}
        />
      </CardColumn>
      {isBusy && (
        <Busy
          delay={225}
          text={t(`global-user:mergeAccount.${send.isLoading ? 'loaderSendEmail' : 'loaderCheckValidation'}`)}
        />
      )}
    </>
  );
}

function Busy({ text, delay }: { text: string; delay?: number }) {
  const { mainColor } = useDesign();
  return (
    <LoaderOverlay text={text} loaderColor={mainColor} inAnimationParams={{ delay }} containerStyle={styles.busy} />
  );
}

const styles = StyleSheet.create({ busy: { position: 'absolute', inset: 0, backgroundColor: white } });
