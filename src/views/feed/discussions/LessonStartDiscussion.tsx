/*
 * Puts a lesson's discussions inside another page: the common header gives way to a link that
 * calls `onReturn`, and the padding at the sides is set to 2 for the content and the input alike,
 * so that both stay in line. The lesson's id is also the key, so another lesson starts with fresh
 * component state.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { DISCUSSION_LIST_TYPE } from '#/models/discussions/listTypes';
import type { Id } from '#/models/types';
import { LessonStartHyperLink } from '#/views/lesson-start/sections/LessonStartHyperLink';
import { DiscussionInner } from './DiscussionInner';

/** The comments tab of a lesson's large start page. */
export function LessonStartDiscussion({ lessonId, onReturn }: { lessonId: Id; onReturn: () => void }) {
  const t = useTranslation();
  return (
    <DiscussionInner
      key={lessonId}
      type={DISCUSSION_LIST_TYPE.LESSON}
      contentId={lessonId}
      isCommentsInputsDisabled={false}
      customHeader={
        <LessonStartHyperLink
          label={t('global-user:chat.seeComments.seeLess')}
          revertIcon
          onPress={onReturn}
          style={styles.link}
        />
      }
      contentContainerStyle={styles.flush}
      inputContainerStyle={styles.flush}
    />
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', marginBottom: 8 },
  flush: { paddingHorizontal: 2 },
});
