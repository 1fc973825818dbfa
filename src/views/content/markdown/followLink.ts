import { finalize, type Observable } from 'rxjs';
import { translate } from '#/i18n/translate';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import type { LinkTarget } from '#/models/markdown/linkTarget';
import { PORTALS } from '#/models/portals/portals';
import { getTipById } from '#/models/tips/tipsSelectors';
import { goToStartLesson, goToViewTip } from '#/navigation/actions/pages';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { getCurrentRoute } from '#/navigation/navigationService';
import { composeMail } from '#/platform/system/mailComposer';
import { linkPressed } from '#/services/app-context/actions';
import { fetchLesson } from '#/services/lessons/actions';
import { openUrl } from '#/services/links/openUrl';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { isOutOfReach } from '#/services/request/send';
import { refreshTips } from '#/services/tips/actions';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { watchSession } from '#/store/session';
import type { RootState, Thunk } from '#/store/types';

export const followLink =
  (target: LinkTarget): Thunk<unknown> =>
  (dispatch) => {
    switch (target.kind) {
      case 'lesson':
        return dispatch(
          openFound(
            (state) => getLessonFromId(state, target.id),
            () => fetchLesson(target.id),
            (lesson) =>
              lesson ? dispatch(goToStartLesson(target.id)) : warn(translate('global-user:lesson.noAccess')),
          ),
        );
      case 'tips':
        return dispatch(
          openFound(
            (state) => getTipById(state, target.id),
            refreshTips,
            (tip) => dispatch(goToViewTip(tip?.cid)),
          ),
        );
      case 'user':
        return dispatch(pushUserProfilePage({ profileId: target.id }));
      case 'mail':
        return composeMail({ recipient: target.address }).catch(() =>
          warn(translate('global-user:menu-bar.support.errorMessage', { supportEmail: target.address })),
        );
      case 'phone':
        return openUrl(target.address);
      case 'web':
        return dispatch(linkPressed(target.address));
    }
  };

/** Comments link what was published a moment ago, which this device may lack. Whoever has gone elsewhere stays there. */
const openFound =
  <Found>(
    select: (state: RootState) => Found | undefined,
    fetch: () => Thunk<Observable<unknown>>,
    open: (found: Found | undefined) => void,
  ): Thunk =>
  (dispatch, getState) => {
    const stored = select(getState());
    if (stored) return open(stored);

    const isSameSession = watchSession(getState);
    const page = getCurrentRoute();
    const openIfWanted = () => {
      if (isSameSession() && getCurrentRoute() === page) open(select(getState()));
    };
    dispatch(showPortal(PORTALS.LOADING_MODAL, { onModalClose: () => request.unsubscribe() }));
    const request = dispatch(fetch())
      .pipe(finalize(() => dispatch(hidePortal(PORTALS.LOADING_MODAL))))
      .subscribe({
        error: (error) => (isOutOfReach(error) ? openIfWanted() : toastFailure(error)),
        complete: openIfWanted,
      });
  };

const warn = (text: string) => toast({ type: TOAST_TYPE.WARNING, text });
