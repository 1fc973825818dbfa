/*
 * Makes a draft information tip from a link shared by another app. After checks on the learner's
 * right and the kind of content, the server is asked about the link behind a loading portal, and
 * the tip editor opens with the answer filled in. Refusals and failures end in a toast instead,
 * and the portal is hidden however the request ends.
 */
import { finalize, forkJoin, timer } from 'rxjs';
import { type TextKey, translate } from '#/i18n/translate';
import { isEmpty } from '#/models/helpers/collections';
import { PORTALS } from '#/models/portals/portals';
import {
  canUserPostParticularTipsInMasterFeed,
  getFeedUserGroupsWhereUserCanPostParticularTips,
} from '#/models/tips/postingRights';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { goToEditTips } from '#/navigation/actions/tipsEditor';
import { HOME_TABS_ROUTES } from '#/navigation/routes/routeNames';
import type { SharedItem } from '#/platform/share/shareMenu';
import { fetchLinkMetadata } from '#/services/link-metadata/actions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { watchSession } from '#/store/session';
import type { RootState, Thunk } from '#/store/types';

const SHORTEST_WAIT_MS = 1000;

/** Opens the editor on a new information tip, made of what the server finds behind the link. */
export const handleShare =
  ({ data: link, mimeType }: SharedItem): Thunk =>
  (dispatch, getState) => {
    if (!link) return;
    // The right is checked before the content, so a learner who may not post gets that message
    // even for something that could not be shared anyway.
    if (!canPostInformation(getState())) return warn('global-user:shareContent.sharingNotPermitted');
    if (mimeType !== 'text/plain') return warn('global-user:shareContent.noContentFound');

    // Remembered before the request: an answer that comes after a change of session must not open
    // the editor for someone else.
    const isSameSession = watchSession(getState);
    dispatch(showPortal(PORTALS.LOADING_MODAL, { label: translate('global-user:shareContent.sharingInProgress') }));
    // Emits when both have completed, so an answer after 200 ms is held until 1000 ms and the
    // loader does not flash. A failure is not held back: it ends the wait at once.
    forkJoin([dispatch(fetchLinkMetadata(link)), timer(SHORTEST_WAIT_MS)])
      .pipe(
        toastOnFailure(),
        finalize(() => dispatch(hidePortal(PORTALS.LOADING_MODAL))),
      )
      .subscribe(([{ url, title, description, image }]) => {
        if (!isSameSession()) return;
        // One of the three is enough, so a page with only an image still makes a tip.
        if (!title && !description && !image) return warn('global-user:shareContent.noContentFound');
        // The server's address is preferred, and the shared link stands in when there is none.
        dispatch(createInformationTipFromLink({ url: url || link, title, description, imageUrl: image }));
      });
  };

type SharedLink = { url: string; title?: string; description?: string; imageUrl?: string };

/**
 * Title and image are taken out for fields of their own; the rest, address and description,
 * becomes the content. Absent values leave their field out altogether instead of setting it to
 * undefined.
 */
const createInformationTipFromLink = ({ title, imageUrl, ...link }: SharedLink) =>
  goToEditTips({
    tipsType: TIPS_TYPE.INFORMATION,
    sourcePage: HOME_TABS_ROUTES.Flux,
    notion: {
      ...(title ? { name: title } : {}),
      content: buildSharedLinkContent(link),
      ...(imageUrl ? { icons: [{ url: imageUrl, type: 'original' }] } : {}),
    },
  });

/**
 * With the description "Read on news.example" the content is that text followed by the link in
 * brackets; without one it is the link alone.
 */
const buildSharedLinkContent = ({ url, description }: SharedLink) =>
  description ? `${description} (${toMarkdownLink(url)})` : toMarkdownLink(url);

/** A blank or a bracket would end the address early. */
const toMarkdownLink = (url: string) =>
  `[ref](${url.replace(/[ ()]/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`)})`;

/**
 * Either right will do: posting in at least one group, or in the master feed.
 */
const canPostInformation = (state: RootState) =>
  !isEmpty(getFeedUserGroupsWhereUserCanPostParticularTips(state, TIPS_TYPE.INFORMATION)) ||
  canUserPostParticularTipsInMasterFeed(state, TIPS_TYPE.INFORMATION);

const warn = (text: TextKey) => toast({ type: TOAST_TYPE.WARNING, text: translate(text) });
