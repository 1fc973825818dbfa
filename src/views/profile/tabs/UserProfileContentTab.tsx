import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import { getAvailableProfileLessons } from '#/models/profile/profileLessons';
import { getProfileContentStats, getProfileTips, hasFetchAllUserContents } from '#/models/profile/selectors';
import { goToUserProfileLessonsPage, goToUserUserProfileTipsPage } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LessonVerticalCardHorizontalListWithTitle } from '#/views/catalogue/lessons/cards/LessonVerticalCardHorizontalList';
import { LessonItemsBlock } from '#/views/catalogue/lessons/rows/LessonItemsBlock';
import { toEdges } from '#/views/components/lists/toEdges';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipsVerticalCardHorizontalListWithTitle } from '#/views/tips/cards/TipsVerticalCardHorizontalList';
import { NoContentIllustration } from '../page/illustrations';
import { getTabPadding, type ProfileTabProps } from '../page/profilePageProps';
import { sectionTitleKey } from '../sectionTitles';
import { UserProfileStatsList } from '../stats/UserProfileStatsList';

/** The lessons and the tips that a user has made. */
export function UserProfileContentTab({ profileId, isOwnUserProfile: isOwn, isLarge }: ProfileTabProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const stats = useAppSelector((state) => getProfileContentStats(state, profileId));
  const lessons = useAppSelector((state) => getAvailableProfileLessons(state, profileId));
  const tips = useAppSelector((state) => getProfileTips(state, profileId));
  const isComplete = useAppSelector((state) => hasFetchAllUserContents(state, profileId));
  const categories = useAppSelector(getCategoriesById);
  if (isComplete && lessons.length === 0 && !tips?.length) return <UserProfileNoContent />;

  const row = toEdges(getTabPadding(isLarge));
  const list = { design, maxNbrOfItems: isLarge ? 6 : 4 };
  const lessonList = {
    ...list,
    lessons,
    title: t(sectionTitleKey('lessons', isOwn)),
    onShowMorePress: () => dispatch(goToUserProfileLessonsPage({ profileId })),
  };
  return (
    <>
      <UserProfileStatsList stats={stats} isOwnStats={isOwn} isLarge={isLarge} />
      {lessons.length > 0 &&
        (isLarge ? (
          <LessonVerticalCardHorizontalListWithTitle {...lessonList} {...row} categories={categories} />
        ) : (
          <LessonItemsBlock {...lessonList} />
        ))}
      {tips?.length ? (
        <TipsVerticalCardHorizontalListWithTitle
          {...list}
          {...row}
          tips={tips}
          title={t(sectionTitleKey('tips', isOwn))}
          onShowMorePress={() => dispatch(goToUserUserProfileTipsPage({ profileId }))}
        />
      ) : null}
    </>
  );
}

function UserProfileNoContent() {
  const t = useTranslation();
  return (
    <ErrorContent
      title={t('global-user:userProfile.noContent.title')}
      text={t('global-user:userProfile.noContent.text')}
      Illustration={NoContentIllustration}
      imageStyle={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 240, height: 252 } });
