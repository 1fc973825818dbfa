import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { Post } from '#/models/discussions/discussion';
import { creationDate } from '#/models/discussions/posts';
import { useNow } from '#/views/components/hooks/useMinute';
import { Text } from '#/views/components/text/Text';
import { newNeutral60 } from '#/views/components/theme/palette';
import { PostBubble } from './PostBubble';

const WITH_EMBED_ITEMS = { useEmbedItems: true };

/** The bubble of a discussion or of an answer, with its age. */
export function DiscussionItemBody(props: Omit<ComponentProps<typeof PostBubble>, 'aside' | 'rulesOptions'>) {
  const age = !props.post.toCreate && <Age post={props.post} />;
  return <PostBubble {...props} aside={age} rulesOptions={WITH_EMBED_ITEMS} />;
}

const Age = ({ post }: { post: Post }) => <Text style={styles.age}>{creationDate(post, useNow())}</Text>;

const styles = StyleSheet.create({ age: { flexShrink: 0, fontSize: 11, color: newNeutral60 } });
