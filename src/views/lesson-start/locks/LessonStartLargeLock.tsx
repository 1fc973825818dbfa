import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getRemainingPrerequisites, type LessonLock } from '#/models/lessons/startPage';
import { LessonVerticalCardHorizontalList } from '#/views/catalogue/lessons/cards/LessonVerticalCardHorizontalList';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { AvailableFrom } from '../info/AvailableFrom';
import type { BlockProps } from '../useLessonStartProps';
import { LessonStartCodeActivation } from './LessonStartCodeActivation';

type Props = BlockProps<'design' | 'user' | 'lessonsAvailable'>;

/** Why the lesson is locked, and what opens it. */
export function LessonStartLargeLock({ lock, ...props }: Props & { lock: LessonLock }) {
  const t = useTranslation();
  switch (lock) {
    case 'code':
      return <LessonStartNeedQrCodeContent {...props} />;
    case 'completion':
    case 'success':
      return <LessonStartNeedCompletionContent {...props} needSuccess={lock === 'success'} />;
    case 'date':
      return (
        <Explanation>
          <AvailableFrom lesson={props.lesson} style={styles.text} />
        </Explanation>
      );
    case 'live':
      return <Explanation text={t('global-user:lesson.lessonNeedLiveActivation')} />;
    case 'lms':
      return <Explanation text={t('global-user:lesson.lessonNeedLMSActivation')} />;
    case 'unknown':
      return <Explanation text={t('global-user:lesson.unknownActivation')} />;
  }
}

function LessonStartNeedQrCodeContent({ lesson, user }: Props) {
  const t = useTranslation();
  if (Platform.OS !== 'web') return <Explanation text={t('global-user:scan.lessonNeedActivation')} />;
  return (
    <Explanation text={t('global-user:scan.lessonNeedActivationByCode')}>
      <LessonStartCodeActivation lesson={lesson} user={user} style={styles.code} />
    </Explanation>
  );
}

function LessonStartNeedCompletionContent(props: Props & { needSuccess: boolean }) {
  const { lesson, lessonsAvailable, design, needSuccess } = props;
  const t = useTranslation();
  const remaining = getRemainingPrerequisites(lessonsAvailable, lesson, needSuccess);
  if (!remaining) return <Explanation text={t('global-user:lesson.noAccess')} />;
  return (
    <Explanation text={t(needSuccess ? 'global-user:lesson.needSuccess' : 'global-user:lesson.needCompletion')}>
      <View style={styles.cards}>
        <LessonVerticalCardHorizontalList lessons={remaining} design={design} contentContainerStyle={styles.centred} />
      </View>
    </Explanation>
  );
}

function Explanation({ text, children }: { text?: string; children?: ReactNode }) {
  return (
    <View style={styles.block}>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { maxWidth: 340, fontSize: 16, lineHeight: 24, textAlign: 'center', color: darkGrey500 },
  code: { maxWidth: 340 },
  cards: { width: '100%' },
  centred: { flexGrow: 1, justifyContent: 'center' },
});
