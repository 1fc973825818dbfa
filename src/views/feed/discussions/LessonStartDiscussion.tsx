import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Id } from '#/models/types';
import { Placeholder } from '#/views/components/Placeholder';
import { LessonStartHyperLink } from '#/views/lesson-start/sections/LessonStartHyperLink';

export function LessonStartDiscussion({ onReturn }: { lessonId: Id; onReturn: () => void }) {
  const t = useTranslation();
  return (
    <>
      <LessonStartHyperLink
        label={t('global-user:chat.seeComments.seeLess')}
        revertIcon
        onPress={onReturn}
        style={styles.link}
      />
      <Placeholder feature="Comments" />
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end' } });
