import { use } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Discussion, DiscussionComment, PublicUser } from '#/models/discussions/discussion';
import { creationDate } from '#/models/discussions/posts';
import { forumName } from '#/models/user/displayNames';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { translateComment } from '#/services/discussions/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { newNeutral00, newNeutral60, newNeutral100 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import { DataSourceContext } from './dataSource';

type Props = {
  discussion: Discussion | DiscussionComment;
  user: Partial<PublicUser> | undefined;
  body: string | undefined;
  goToProfileOnPress?: boolean;
  bgColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

const WITH_EMBED_ITEMS = { useEmbedItems: true };

/** The bubble of a discussion or of an answer. */
export function DiscussionItemBody({ discussion, user, body, goToProfileOnPress, bgColor, textColor, style }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const source = use(DataSourceContext);
  const canTranslate = useAppSelector((state) => source.isTranslateEnabled(state, discussion));
  const isTranslating = useAppSelector((state) => source.isTranslationInprogress(state, discussion._id));
  const profileId = goToProfileOnPress ? user?._id : undefined;

  const name = (
    <Text numberOfLines={1} style={[styles.name, !!textColor && { color: textColor }]}>
      {forumName(user)}
    </Text>
  );

  return (
    <View style={[styles.bubble, { backgroundColor: bgColor ?? newNeutral00 }, style]}>
      <View style={styles.header}>
        {profileId ? (
          <Touchable onPress={() => dispatch(pushUserProfilePage({ profileId }))} style={styles.shrinking}>
            {name}
          </Touchable>
        ) : (
          name
        )}
        {!discussion.toCreate && <Text style={styles.age}>{creationDate(discussion)}</Text>}
        {(discussion.toCreate || isTranslating) && (
          <ActivityIndicator
            aria-label={discussion.toCreate ? t('global-user:comment.sending') : t('global-user:loading')}
            size={14}
            color={design.mainColor}
          />
        )}
      </View>
      <MarkdownRenderer
        design={design}
        text={body}
        fontSize={14}
        selectable={false}
        rulesOptions={WITH_EMBED_ITEMS}
        style={textColor ? { root: { color: textColor } } : undefined}
      />
      {canTranslate && (
        <LinkButton
          text={t('global-user:translate')}
          textColor={textColor ?? newNeutral60}
          onPress={() => fireAndForget(dispatch(translateComment(discussion)))}
          style={styles.translate}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 4, borderRadius: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: newNeutral100 },
  age: { flexShrink: 0, fontSize: 11, color: newNeutral60 },
  translate: { alignSelf: 'flex-start', marginBottom: 4 },
});
