/*
 * Looks up a lesson as soon as the typed code is long enough, and lets the learner start it. The
 * text and the lesson found are the only local state; the wrong code, the colours, the message and
 * the button are derived from them at each render. Typing goes through CodeCard to search, which
 * stores both, and the button then navigates by the lesson's id. With no lesson, a placeholder and
 * a faded message keep the ticket's shape.
 */
import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { ACTIVATION_CODE_LENGTH } from '#/models/lessons/accessCodes';
import type { Lesson } from '#/models/lessons/lesson';
import { goToStartLesson } from '#/navigation/actions/pages';
import { unlockLessonByCode } from '#/services/content-lookup/lookup';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { bodyText } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonSquareItem, LessonSquareItemPlaceholder, PLACEHOLDER_COLOR } from '../../lessons/cards/LessonSquareItem';
import { CodeCard } from './CodeCard';

/**
 * Made once, outside the component: a component type created during render would be new each time,
 * and the icon would be mounted afresh.
 */
const PlayIcon = lineIcon(Play, { solid: true });

/** A ticket into which the learner types the code of a lesson. */
export function LessonSearchByCode() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const [code, setCode] = useState('');
  // As it was found: before the code gave it a record of progress.
  const [lesson, setLesson] = useState<Lesson>();
  // Derived rather than stored, so it cannot disagree with the text. A text that is still too
  // short is unfinished, not wrong.
  const isWrongCode = code.length >= ACTIVATION_CODE_LENGTH && !lesson;
  // Chooses between continue and start on the button. A started lesson, or one whose
  // activationMode is not 'code', is announced as accessible; otherwise the message speaks of
  // unlocking.
  const isStarted = Boolean(lesson?.lessonActive);
  const sizes = isLarge ? largeSizes : smallSizes;

  // The dispatch returns its answer at once, so text and lesson change in the same render and no
  // error flashes up between them. Deleting a character from a code of just the needed length
  // drops the lesson again. CodeCard passes no maxLength, so the field's default of 6 holds;
  // ACTIVATION_CODE_LENGTH must not exceed it, or typing could not start a lookup.
  const search = (text: string) => {
    const isWhole = text.length >= ACTIVATION_CODE_LENGTH;
    setCode(text);
    setLesson(isWhole ? dispatch(unlockLessonByCode(text)) : undefined);
  };

  return (
    <View style={styles.root}>
      <Text style={[styles.text, sizes.intro]}>{t('global-user:search.searchByCodeQuestion')}</Text>
      <CodeCard
        code={code}
        onCodeChange={search}
        isWrongCode={isWrongCode}
        placeholder={t('global-user:search.codeInputPlaceholder')}
        wrapperColor={isWrongCode ? colors.dangerMid : mainColor}
        dotsSize={7}
        dotsNumber={isLarge ? 18 : 14}
        wrapperStyle={sizes.ticket}
        childrenWrapperStyle={styles.stub}
      >
        {lesson && (isStarted || lesson.activationMode !== 'code') ? (
          <LiveRegion role="status">
            <Text style={styles.message}>{t('global-user:search.accessToLesson')}</Text>
            <Text numberOfLines={2} style={[styles.message, { color: mainColor }]}>
              {lesson.title}
            </Text>
          </LiveRegion>
        ) : (
          <Text role="status" aria-hidden={!lesson} style={[styles.message, !lesson && styles.faded]}>
            {t('global-user:scan.unlock')}
          </Text>
        )}
        {lesson ? (
          <LessonSquareItem
            disabled
            hideLessonProgression
            lesson={lesson}
            mainColor={mainColor}
            containerStyle={sizes.lesson}
          />
        ) : (
          <LessonSquareItemPlaceholder />
        )}
        <RoundedButton
          look="primary"
          Icon={PlayIcon}
          text={t(`global-user:lesson.startPage.standard.${isStarted ? 'continue' : 'start'}`)}
          disabled={!lesson}
          disabledStyle={styles.disabled}
          onPress={() => lesson && dispatch(goToStartLesson(lesson._id))}
          btnStyle={styles.button}
        />
      </CodeCard>
      {isWrongCode && (
        <Text role="alert" style={[styles.text, styles.error]}>
          {t('global-user:search.noResultsByCode')}
        </Text>
      )}
    </View>
  );
}

/**
 * The faded message and the disabled button share PLACEHOLDER_COLOR. The message then only holds
 * its place, which is why it is also hidden from screen readers.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', paddingBottom: 24 },
  text: { fontSize: 15, textAlign: 'center', color: bodyText },
  stub: { alignItems: 'center', justifyContent: 'space-evenly', gap: 10, padding: 12 },
  message: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  faded: { color: PLACEHOLDER_COLOR },
  button: { width: 228, height: 42 },
  disabled: { backgroundColor: PLACEHOLDER_COLOR },
  error: { marginTop: 12, color: colors.dangerMid },
});

/**
 * A minHeight rather than a height lets the ticket stretch when the title takes two lines.
 */
const smallSizes = StyleSheet.create({
  intro: { margin: 10 },
  ticket: { width: 300, minHeight: 443 },
  lesson: { width: 180, height: 180 },
});

const largeSizes = StyleSheet.create({
  intro: { margin: 20 },
  ticket: { width: 369, minHeight: 512 },
  lesson: { width: 228, height: 228 },
});
