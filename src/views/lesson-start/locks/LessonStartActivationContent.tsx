import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { getLessonLock, getRemainingPrerequisites } from '#/models/lessons/startPage';
import { useAppSelector } from '#/store/hooks';
import { LessonCompactCardItem } from '#/views/catalogue/lessons/cards/LessonCompactCardItem';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonStartDescriptionContent } from '../sections/LessonStartDescriptionContent';
import { LessonStartSimilarLessonsSection } from '../sections/LessonStartSimilarLessonsSection';
import type { BlockProps } from '../useLessonStartProps';
import { LessonStartCodeActivation } from './LessonStartCodeActivation';
import { LessonStartLockedMessageBox } from './LessonStartLockedMessageBox';

type LockProps = BlockProps<'design' | 'user' | 'lessonsAvailable'>;

type Props = LockProps & BlockProps<'allLessonsActive' | 'integrationType' | 'now' | 'onlyShowSessions'>;

/** In the small layout: the summary of an open lesson, or why it is locked. */
export function LessonStartActivationContent(props: Props) {
  const { lesson, user } = props;
  const t = useTranslation();
  const lock = props.onlyShowSessions
    ? undefined
    : getLessonLock(lesson, props.allLessonsActive, props.integrationType, props.now);
  if (!lock) return <LessonStartDescriptionContent lesson={lesson} style={styles.summary} />;
  if (lock === 'completion' || lock === 'success') {
    return <LessonStartNeedCompletionContent {...props} needSuccess={lock === 'success'} />;
  }

  const [title, description] = LOCK_TEXTS[lock];
  return (
    <View style={styles.block}>
      <LessonStartLockedMessageBox title={t(title)} description={t(description)} />
      {lock === 'code' && Platform.OS === 'web' && <LessonStartCodeActivation lesson={lesson} user={user} />}
      <LessonStartSimilarLessonsSection lesson={lesson} design={props.design} />
    </View>
  );
}

function LessonStartNeedCompletionContent(props: LockProps & { needSuccess: boolean }) {
  const { lesson, lessonsAvailable, design, needSuccess } = props;
  const t = useTranslation();
  const small = useAppSelector(isSmallScreen);
  const remaining = getRemainingPrerequisites(lessonsAvailable, lesson, needSuccess);
  if (!remaining) return <LessonStartLockedMessageBox title={t('global-user:lesson.noAccess')} style={styles.alone} />;

  const need = needSuccess ? 'Success' : 'Completion';
  const count = remaining.length;
  return (
    <View style={styles.block}>
      <LessonStartLockedMessageBox
        title={t(`global-user:lesson.need${need}Title`, { count })}
        description={t(`global-user:lesson.need${need}Description`, { count })}
      />
      <View style={styles.cards}>
        <Text role="heading" aria-level={2} style={styles.label}>
          {t(needSuccess ? 'global-user:lesson.lessonsToSucceed' : 'global-user:lesson.lessonsToComplete', { count })}
        </Text>
        {remaining.map((prerequisite) => (
          <LessonCompactCardItem key={prerequisite._id} lesson={prerequisite} design={design} small={small} />
        ))}
      </View>
    </View>
  );
}

const LOCK_TEXTS = {
  code: [
    'global-user:scan.lessonNeedActivationByCodeTitle',
    Platform.OS === 'web'
      ? 'global-user:scan.lessonNeedActivationByCodeDescriptionWeb'
      : 'global-user:scan.lessonNeedActivationByCodeDescription',
  ],
  date: [
    'global-user:lesson.startPage.availableCondition.startDate.title',
    'global-user:lesson.startPage.availableCondition.startDate.description',
  ],
  live: ['global-user:lesson.lessonNeedLiveActivationTitle', 'global-user:lesson.lessonNeedLiveActivationDescription'],
  lms: ['global-user:lesson.lessonNeedLMSActivationTitle', 'global-user:lesson.lessonNeedLMSActivationDescription'],
  unknown: ['global-user:lesson.unknownActivationTitle', 'global-user:lesson.unknownActivationDescription'],
} as const;

const styles = StyleSheet.create({
  summary: { marginVertical: 20, fontSize: 14, lineHeight: 20 },
  block: { gap: 20, marginVertical: 10 },
  alone: { marginVertical: 10 },
  cards: { gap: 10 },
  label: { fontSize: 16, fontWeight: 'bold', color: darkGrey500 },
});
