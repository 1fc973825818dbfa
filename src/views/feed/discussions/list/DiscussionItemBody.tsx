import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { creationDate } from '#/models/discussions/posts';
import { Text } from '#/views/components/text/Text';
import { newNeutral60 } from '#/views/components/theme/palette';
import { PostBubble } from './PostBubble';

const WITH_EMBED_ITEMS = { useEmbedItems: true };

/** The bubble of a discussion or of an answer, with its age. */
export function DiscussionItemBody(props: Omit<ComponentProps<typeof PostBubble>, 'aside' | 'rulesOptions'>) {
  const age = !props.post.toCreate && <Text style={styles.age}>{creationDate(props.post)}</Text>;
  return <PostBubble {...props} aside={age} rulesOptions={WITH_EMBED_ITEMS} />;
}

const styles = StyleSheet.create({ age: { flexShrink: 0, fontSize: 11, color: newNeutral60 } });
