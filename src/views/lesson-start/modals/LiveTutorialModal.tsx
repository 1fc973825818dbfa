import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Subscription } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { getUserId } from '#/models/user/selectors';
import { goToLesson } from '#/navigation/actions/lesson';
import { createLessonSession } from '#/services/lesson-sessions/actions';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { RoundIconButton } from '#/views/components/buttons/RoundIconButton';
import { BouncyCheckbox } from '#/views/components/form/BouncyCheckbox';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { darkBlue200, darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveIcon } from '#/views/sessions/sessionIcons';

const STEPS = [1, 2, 3] as const;

/** Explains a live session, creates it, and opens the lesson as its presenter. */
export function LiveTutorialModal({ lesson, onClose }: PortalProps['live-tutorial-modal']) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const userId = useAppSelector(getUserId);
  const transition = useModalTransition(RISING_CARD);
  const { close, isClosed } = transition;
  const [isCreating, setIsCreating] = useState(false);
  const [onlyQuestions, setOnlyQuestions] = useState(false);
  const creation = useRef<Subscription>(undefined);
  useEffect(() => () => creation.current?.unsubscribe(), []);
  if (isClosed) return null;

  const cancel = () => {
    creation.current?.unsubscribe();
    close(onClose);
  };
  const start = () => {
    if (!lesson || !userId) return;
    setIsCreating(true);
    const session = {
      _lessonId: lesson._id,
      presenters: [userId],
      creationDate: new Date().toISOString(),
      liveOptions: { playAllContents: !onlyQuestions },
    };
    creation.current = dispatch(createLessonSession(session)).subscribe({
      next: ({ body }) => {
        dispatch(goToLesson(lesson, { liveSessionId: body._id }));
        close(onClose);
      },
      error: () => {
        defaultErrorToast();
        setIsCreating(false);
      },
    });
  };

  const title = t('global-user:live.creation.tutorial.title');
  const button = { size: 'medium', btnStyle: styles.button, textStyle: styles.buttonText } as const;
  return (
    <RisingCard label={title} transition={transition} onDismiss={cancel} style={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <RoundIconButton
          Icon={LiveIcon}
          iconColor={mainColorText}
          iconStyle={styles.icon}
          btnColor={mainColor}
          btnStyle={styles.disc}
        />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {STEPS.map((step) => (
          <View key={step} style={styles.step}>
            <Text style={[styles.text, styles.number]}>{`${step}.  `}</Text>
            <Text style={styles.text}>{t(`global-user:live.creation.tutorial.step-${step}`)}</Text>
          </View>
        ))}
        {!!lesson?.nbQuestions && (
          <BouncyCheckbox
            text={t('global-user:live.creation.tutorial.onlyPlayQuestions')}
            isChecked={onlyQuestions}
            disabled={isCreating}
            fillColor={onlyQuestions ? mainColor : darkBlue200}
            textStyle={styles.text}
            onPress={setOnlyQuestions}
            style={styles.choice}
          />
        )}
      </ScrollView>
      <RoundedButton {...button} look="primary" text={t('global-user:start')} isLoading={isCreating} onPress={start} />
      <RoundedButton {...button} look="quiet" text={t('global-user:cancel')} onPress={cancel} />
    </RisingCard>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 400, maxHeight: '90%', gap: 10, paddingBottom: 20 },
  content: { gap: 12, padding: 24, paddingBottom: 10 },
  disc: { alignSelf: 'center', width: 50, height: 50 },
  icon: { width: 35, height: 35 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  step: { flexDirection: 'row' },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 20, color: darkGrey500 },
  number: { flexShrink: 0, fontWeight: 'bold' },
  choice: { marginTop: 6 },
  button: { alignSelf: 'center', width: 260, maxWidth: '90%', height: 42 },
  buttonText: { fontSize: 18 },
});
