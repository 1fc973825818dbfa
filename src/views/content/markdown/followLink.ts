import { translate } from '#/i18n/translate';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import type { LinkTarget } from '#/models/markdown/linkTarget';
import { getTipById } from '#/models/tips/tipsSelectors';
import { goToStartLesson, goToViewTip } from '#/navigation/actions/pages';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { composeMail } from '#/platform/system/mailComposer';
import { linkPressed } from '#/services/app-context/actions';
import { openUrl } from '#/services/links/openUrl';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import type { Thunk } from '#/store/types';

export const followLink =
  (target: LinkTarget): Thunk<unknown> =>
  (dispatch, getState) => {
    switch (target.kind) {
      case 'lesson':
        return getLessonFromId(getState(), target.id)
          ? dispatch(goToStartLesson(target.id))
          : warn(translate('global-user:lesson.noAccess'));
      case 'tips':
        return dispatch(goToViewTip(getTipById(getState(), target.id)?.cid));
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

const warn = (text: string) => toast({ type: TOAST_TYPE.WARNING, text });
