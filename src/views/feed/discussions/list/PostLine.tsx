import { use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Discussion, DiscussionComment } from '#/models/discussions/discussion';
import { useAppSelector } from '#/store/hooks';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { DiscussionItemBody } from './DiscussionItemBody';
import { DataSourceContext, usePostAuthor } from './dataSource';

/** The width of the picture and its gap: what lines up under the bubble is indented by it. */
export const POST_INDENT = 40;

const PICTURE_SIZE = 30;

type Props = {
  post: Discussion | DiscussionComment;
  /** Gives way to its translation, once there is one. */
  text: string | undefined;
  isPictureLast?: boolean;
  justifyProfileImage?: ViewStyle['alignItems'];
  bgColor?: string;
  textColor?: string;
};

/** A discussion's opening post or an answer: its author's picture beside its bubble. */
export function PostLine({ post, text, isPictureLast, justifyProfileImage = 'flex-start', ...colors }: Props) {
  const source = use(DataSourceContext);
  const { author, canOpenProfile } = usePostAuthor(post);
  const translation = useAppSelector((state) => source.getTranslatedValue(state, post._id));
  return (
    <View style={[styles.line, isPictureLast && styles.mirrored, { alignItems: justifyProfileImage }]}>
      <ProfilePicture profile={author} size={PICTURE_SIZE} fallbackToAvatar goToProfileOnPress={canOpenProfile} />
      <DiscussionItemBody
        {...colors}
        post={post}
        author={author}
        text={translation || text}
        goToProfileOnPress={canOpenProfile}
        style={styles.bubble}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: POST_INDENT - PICTURE_SIZE },
  mirrored: { flexDirection: 'row-reverse' },
  bubble: { flex: 1 },
});
