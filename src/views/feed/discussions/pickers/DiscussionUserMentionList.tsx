import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PublicUser } from '#/models/discussions/discussion';
import { DISCUSSION_LIST_TYPE, type DiscussionListType } from '#/models/discussions/listTypes';
import { CONTENT_TYPE, getContentTitle } from '#/models/discussions/text/linkedContent';
import type { Id } from '#/models/types';
import { fetchLessonUsers } from '#/services/lessons/actions';
import { fetchTipsUsers } from '#/services/tips/actions';
import { defaultErrorToast } from '#/services/toasts/toast';
import { searchUsersWithTimelineActionCommonId } from '#/services/user/actions';
import { Touchable } from '#/views/components/buttons/Touchable';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { type UserSearch, useUserSearchQuery } from './useUserSearchQuery';

type Props = {
  searchText: string;
  discussionType: DiscussionListType;
  discussionTypeContentId: Id;
  onSelectUser: (user: PublicUser) => void;
};

/** Those who can see the content under discussion. */
export function DiscussionUserMentionList({
  searchText,
  discussionType,
  discussionTypeContentId,
  onSelectUser,
}: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const { results, hasFetchedResults } = useUserSearchQuery({
    searchText,
    userFetchfunction: getUserSearch(discussionType, discussionTypeContentId),
    onError: () => defaultErrorToast(),
  });

  const hint = searchText.length < 2 ? 'moreCharacters' : hasFetchedResults && 'noUsers';
  return (
    <View style={styles.root}>
      <SectionTitle
        title={t('global-user:chat.linkContent.userMention.listHeader')}
        barColor={mainColor}
        titleStyle={styles.title}
        containerStyle={styles.header}
      />
      <UniversalFlatlist
        data={results}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <Touchable onPress={() => onSelectUser(item)} style={styles.user}>
            <ProfilePicture profile={item} size={40} fallbackToAvatar />
            <Text numberOfLines={2} style={styles.name}>
              {getContentTitle({ contentType: CONTENT_TYPE.USER, content: item })}
            </Text>
          </Touchable>
        )}
        ListEmptyComponent={
          hint ? (
            <Text style={styles.hint}>{t(`global-user:chat.linkContent.userMention.${hint}`)}</Text>
          ) : (
            <ActivityIndicator aria-label={t('global-user:loading')} color={mainColor} style={styles.spinner} />
          )
        }
        keyboardShouldPersistTaps="always"
      />
    </View>
  );
}

function getUserSearch(type: DiscussionListType, contentId: Id): UserSearch | undefined {
  switch (type) {
    case DISCUSSION_LIST_TYPE.TIMELINE:
      return (text) => searchUsersWithTimelineActionCommonId(contentId, text);
    case DISCUSSION_LIST_TYPE.LESSON:
      return (text) => fetchLessonUsers(contentId, text);
    case DISCUSSION_LIST_TYPE.TIPS:
      return (text) => fetchTipsUsers(contentId, text);
    case DISCUSSION_LIST_TYPE.LESSON_SESSION:
      return undefined;
  }
}

const styles = StyleSheet.create({
  root: { flex: 1, minHeight: 90 },
  header: { margin: 12 },
  title: { fontSize: 16 },
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    outlineOffset: -2,
  },
  name: { flexShrink: 1, fontSize: 15, color: darkGrey500 },
  hint: { margin: 20, fontSize: 14, textAlign: 'center', color: darkGrey300 },
  spinner: { margin: 20 },
});
