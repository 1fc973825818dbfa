/*
 * Builds the social end of a feed card: a short list of discussions, then a row with the learner's
 * picture and a pill that imitates a text field. The discussions come from the parent, while the
 * block itself joins the discussion room of the same timelineActionCommonId. Nothing is typed or
 * sent here: a reply press and a press on the pill both dispatch a navigation action that carries
 * that id.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Discussion } from '#/models/discussions/discussion';
import { getOwnProfileData } from '#/models/profile/selectors';
import { goToDiscussionCommentsListTimeline, goToDiscussionListTimeline } from '#/navigation/actions/discussions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, darkGrey300 } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { DiscussionList } from '../../discussions/list/DiscussionList';
import { useJoinDiscussionRoomWithFocus } from '../../discussions/roomHooks';

type Props = { discussions: readonly Discussion[]; timelineActionCommonId: string };

/** The newest discussions of a card, kept live, and the way to the page where one is written. */
export function WidgetComments({ discussions, timelineActionCommonId }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // Joined whether or not there are discussions yet, so a card with an empty list is in its room
  // as well. The id must be the one the discussions were selected by.
  useJoinDiscussionRoomWithFocus({ contentIdKey: 'timelineActionCommonId', contentId: timelineActionCommonId });

  // An empty list is left out altogether, and the input row stands alone. With five discussions
  // all five are handed over, and maxRender asks for three of them.
  return (
    <View style={styles.block}>
      {discussions.length > 0 && (
        <DiscussionList
          useBasicView
          discussions={discussions}
          maxRender={3}
          onPressItemReply={(discussionId) =>
            dispatch(goToDiscussionCommentsListTimeline({ timelineActionCommonId, discussionId }))
          }
          contentContainerStyle={styles.list}
        />
      )}
      <FakeCommentInput
        label={t('global-user:chat.commentInputPlaceholders.post')}
        onPress={() => dispatch(goToDiscussionListTimeline({ timelineActionCommonId }))}
      />
    </View>
  );
}

/** Looks like a field, and is a button. */
function FakeCommentInput({ label, onPress }: { label: string; onPress: () => void }) {
  const profile = useAppSelector(getOwnProfileData);
  // Only the pill reacts to a press, not the picture. The hitSlop asks for 8 more on each side of
  // a pill 30 high, so up to 46.
  return (
    <View style={styles.input}>
      <ProfilePicture profile={profile} size={30} fallbackToAvatar />
      <Touchable hitSlop={8} onPress={onPress} style={styles.pill}>
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The pill is as high as the picture beside it, 30, and its radius of 15 is half of that, which
 * makes the ends round.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 6, borderTopWidth: 1, borderColor: darkGrey100 },
  list: { paddingHorizontal: 0, paddingVertical: 0 },
  input: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6 },
  pill: {
    flex: 1,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: darkGrey100,
    borderRadius: 15,
  },
  label: { fontSize: 13, color: darkGrey300 },
});
