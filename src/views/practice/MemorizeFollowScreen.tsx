import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { currentRevisionQuizzes, type RevisionQuestion as DrillQuestion } from '#/models/revision/pools';
import {
  getDrillQuestionIndex,
  getDrillStartTime,
  getRevisionAnswer,
  hasDrillQuestions,
} from '#/models/revision/selectors';
import { goToMemorizeFinish } from '#/navigation/actions/practice';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { CloseIconButton } from '#/views/lesson/header/CloseIconButton';
import { HeaderSlot } from '#/views/lesson/header/HeaderSlot';
import { DrillCountdown } from './DrillCountdown';
import { QuitMemorizeModal } from './QuitMemorizeModal';
import { RevisionQuestion } from './RevisionQuestion';

export function MemorizeFollowScreen() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const { questions, answers } = useAppSelector(currentRevisionQuizzes);
  const question = questions[useAppSelector(getDrillQuestionIndex)] ?? questions[0];

  const hasQuestions = useAppSelector(hasDrillQuestions);

  const finishIfEmpty = useEffectEvent(() => {
    if (!hasQuestions) dispatch(goToMemorizeFinish());
  });
  // On the next frame, when the stack that an address has opened can be navigated.
  useEffect(() => {
    const frame = requestAnimationFrame(() => finishIfEmpty());
    return () => cancelAnimationFrame(frame);
  }, []);

  return (
    <View style={[styles.screen, { backgroundColor: design.mainColor }]}>
      <HeaderMemorizeFollow question={question} />
      {!question && hasQuestions && (
        <ActivityIndicator aria-label={t('global-user:loading')} color={design.mainColorText} style={styles.screen} />
      )}
      {question && (
        <RevisionQuestion
          key={question._id}
          question={question}
          answer={getRevisionAnswer(answers, question)}
          design={design}
          nbOfQuestions={questions.length}
        />
      )}
    </View>
  );
}

function HeaderMemorizeFollow({ question }: { question?: DrillQuestion }) {
  const design = useDesign();
  const startTime = useAppSelector(getDrillStartTime);
  const isFocused = useIsFocused();
  return (
    <>
      <HeaderContainer>
        <HeaderSlot>
          <CloseIconButton design={design} Modal={QuitMemorizeModal} />
        </HeaderSlot>
        <View style={styles.titles}>
          {question && (
            <>
              <Text role="heading" aria-level={1} numberOfLines={1} style={styles.lesson}>
                {question.lesson.title}
              </Text>
              <Text numberOfLines={1} style={styles.chapter}>
                {question.chapter.name}
              </Text>
            </>
          )}
        </View>
        <HeaderSlot />
      </HeaderContainer>
      {startTime !== null && isFocused && <DrillCountdown startTime={startTime} />}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  titles: { flex: 1 },
  lesson: { fontSize: 15, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  chapter: { fontSize: 12, textAlign: 'center', color: darkGrey300 },
});
