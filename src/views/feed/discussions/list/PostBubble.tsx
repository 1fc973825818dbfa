import { type ComponentProps, type ReactNode, use } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Discussion, DiscussionComment, PublicUser } from '#/models/discussions/discussion';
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
  post: Discussion | DiscussionComment;
  author: Partial<PublicUser> | undefined;
  text: string | undefined;
  /** Stands beside the name. */
  aside?: ReactNode;
  goToProfileOnPress?: boolean;
  rulesOptions?: ComponentProps<typeof MarkdownRenderer>['rulesOptions'];
  bgColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** What somebody wrote in a discussion, under their name. */
export function PostBubble({ post, author, text, aside, rulesOptions, textColor, ...props }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const source = use(DataSourceContext);
  const canTranslate = useAppSelector((state) => source.isTranslateEnabled(state, post));
  const isTranslating = useAppSelector((state) => source.isTranslationInprogress(state, post._id));
  const profileId = props.goToProfileOnPress ? author?._id : undefined;

  const name = (
    <Text numberOfLines={1} style={[styles.name, !!textColor && { color: textColor }]}>
      {forumName(author)}
    </Text>
  );

  return (
    <View style={[styles.bubble, { backgroundColor: props.bgColor ?? newNeutral00 }, props.style]}>
      <View style={styles.header}>
        {profileId ? (
          <Touchable onPress={() => dispatch(pushUserProfilePage({ profileId }))} style={styles.shrinking}>
            {name}
          </Touchable>
        ) : (
          name
        )}
        {aside}
        {(post.toCreate || isTranslating) && (
          <ActivityIndicator
            aria-label={post.toCreate ? t('global-user:comment.sending') : t('global-user:loading')}
            size={14}
            color={design.mainColor}
          />
        )}
      </View>
      <MarkdownRenderer
        design={design}
        text={text}
        fontSize={14}
        selectable={false}
        rulesOptions={rulesOptions}
        style={textColor ? { root: { color: textColor } } : undefined}
      />
      {canTranslate && (
        <LinkButton
          text={t('global-user:translate')}
          textColor={textColor ?? newNeutral60}
          onPress={() => fireAndForget(dispatch(translateComment(post)))}
          style={styles.translate}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 4, borderRadius: 12, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: newNeutral100 },
  translate: { alignSelf: 'flex-start', marginBottom: 4 },
});
