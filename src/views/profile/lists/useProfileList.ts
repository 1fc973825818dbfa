import type { Observable } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { OWN_PROFILE_ID } from '#/models/profile/profilePage';
import { getRightProfileId } from '#/models/profile/selectors';
import type { Id } from '#/models/types';
import type { ProfileParams } from '#/navigation/routes/routeParams';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { useLoad } from '#/views/components/hooks/useLoad';
import { type SectionName, sectionTitleKey } from '../sectionTitles';

/** Without a `profileId`, the list is the learner's own. */
export type ProfileListProps = { route: { params?: Partial<ProfileParams> } };

type Refresh = (key: { profileId: Id }) => Thunk<Observable<unknown>>;

/** Whose list a page shows and under which title. It refreshes the list, again for another profile. */
export function useProfileList({ route }: ProfileListProps, section: SectionName, refresh: Refresh) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const profileId = useAppSelector((state) => getRightProfileId(state, route.params?.profileId ?? OWN_PROFILE_ID));
  const load = useLoad(profileId, () => dispatch(refresh({ profileId })));
  const isOwn = profileId === OWN_PROFILE_ID;
  return { profileId, isOwn, load, title: t(sectionTitleKey(section, isOwn)) };
}
