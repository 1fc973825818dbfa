import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { dismissTutorialLesson } from '#/services/auth/sessionActions';
import { useAppDispatch } from '#/store/hooks';
import { Button } from '#/views/components/buttons/Button';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, scrim, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import {
  TutorialContentIcon,
  TutorialEntryQuizzIcon,
  TutorialQuizzIcon,
  TutorialRewardIcon,
} from './tutorial/tutorialIcons';

const STEPS = [
  { name: 'step1', Icon: TutorialEntryQuizzIcon },
  { name: 'step2', Icon: TutorialContentIcon },
  { name: 'step3', Icon: TutorialQuizzIcon },
  { name: 'step4', Icon: TutorialRewardIcon },
] as const;

/** Explains how a lesson goes, to a learner who has no points yet. A press anywhere dismisses it for good. */
export function LessonTutorialModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const title = t('global-user:tutorial.lesson.title');
  const dismiss = () => dispatch(dismissTutorialLesson());

  return (
    <ModalWindow label={title} onBack={dismiss}>
      <ScrollView style={styles.backdrop} contentContainerStyle={styles.page}>
        <Pressable accessible={false} tabIndex={-1} onPress={dismiss} style={styles.area}>
          <View style={styles.card}>
            <View style={[styles.header, elevationStyles.lvl1, { backgroundColor: mainColor }]}>
              <Text role="heading" style={[styles.title, { color: mainColorText }]}>
                {title}
              </Text>
            </View>
            {STEPS.map(({ name, Icon }) => (
              <View key={name} style={styles.step}>
                <Icon fill={mainColor} style={styles.picture} />
                <Text style={styles.text}>{t(`global-user:tutorial.lesson.${name}`)}</Text>
              </View>
            ))}
            <Button
              label={t('global-user:tutorial.lesson.start')}
              onPress={dismiss}
              bgColor={mainColor}
              textColor={mainColorText}
            />
          </View>
        </Pressable>
      </ScrollView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: scrim },
  page: { flexGrow: 1 },
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  card: {
    maxWidth: 1024,
    alignSelf: 'center',
    gap: 24,
    paddingBottom: 24,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: white,
  },
  header: { height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 18 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 24 },
  picture: { width: 80, height: 80 },
  text: { flexShrink: 1, fontSize: 20, color: bodyText },
});
