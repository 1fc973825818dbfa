import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { hasSeeReactionsEnabled } from '#/models/design/socialLearning';
import type { Discussion } from '#/models/discussions/discussion';
import { doIlikeDiscussion, likesNumberFromDiscussion } from '#/models/discussions/votes';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getOwnProfileData } from '#/models/profile/selectors';
import { getUserDisplayName } from '#/models/user/displayNames';
import { getUserId } from '#/models/user/selectors';
import { cancelLike, createLike } from '#/services/discussions/localActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { Text } from '#/views/components/text/Text';
import { cyan60, newNeutral20, newNeutral60 } from '#/views/components/theme/palette';
import { ContentType, ReactionsWrapper } from '#/views/tips/reactions/ReactionsWrapper';
import { SocialAppreciationLikeIconFilled } from '#/views/tips/tipLooks';

type Props = { discussion: Discussion; nbComments: number; onPressReply: () => void; onPressNbComments: () => void };

export function DiscussionItemActionBar({ discussion, nbComments, onPressReply, onPressNbComments }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const userName = useAppSelector((state) => getUserDisplayName(getOwnProfileData(state)));
  const isLiked = useAppSelector((state) => doIlikeDiscussion(state, discussion));
  const nbLikes = useAppSelector((state) => likesNumberFromDiscussion(state, discussion));

  const toggleLike = () => {
    if (!userId) return;
    dispatch(isLiked ? cancelLike({ userId, discussion }) : createLike({ userId, discussion, userName }));
  };
  const count = <Text style={styles.text}>{t('global-user:countComments', { count: nbComments })}</Text>;

  return (
    <View style={styles.bar}>
      <Touchable {...toggleState(isLiked)} onPress={toggleLike} style={styles.control}>
        <Text style={[styles.text, isLiked && styles.liked]}>{t('global-user:chat.like')}.</Text>
      </Touchable>
      {nbLikes > 0 && <LikesCount discussion={discussion} nbLikes={nbLikes} />}
      <Text aria-hidden style={[styles.text, styles.separator]}>
        |
      </Text>
      <Touchable onPress={onPressReply} style={styles.control}>
        <Text style={styles.text}>{t('global-user:chat.reply')}.</Text>
      </Touchable>
      {nbComments > 0 &&
        (Platform.OS === 'web' ? (
          count
        ) : (
          <Touchable onPress={onPressNbComments} style={styles.control}>
            {count}
          </Touchable>
        ))}
    </View>
  );
}

function LikesCount({ discussion, nbLikes }: { discussion: Discussion; nbLikes: number }) {
  const t = useTranslation();
  const canSeeWho = useAppSelector(hasSeeReactionsEnabled);
  const [showsWho, setShowsWho] = useState(false);
  return (
    <>
      <Touchable
        disabled={!canSeeWho}
        accessibilityLabel={t('global-user:accessibilityLabel.comments.likes', { total: nbLikes })}
        onPress={() => setShowsWho(true)}
        style={styles.control}
      >
        <SocialAppreciationLikeIconFilled style={styles.icon} />
        <Text style={styles.text}>{formatNumberWithUnits({ num: nbLikes })}</Text>
      </Touchable>
      {showsWho && (
        <ReactionsWrapper
          contentId={discussion._id}
          contentType={ContentType.COMMENTS}
          onClose={() => setShowsWho(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4, paddingLeft: 8 },
  control: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 30, paddingHorizontal: 4 },
  text: { fontSize: 12, fontWeight: '600', color: newNeutral60 },
  liked: { color: cyan60 },
  separator: { color: newNeutral20 },
  icon: { width: 12, height: 12 },
});
