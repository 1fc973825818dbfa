/*
 * Shows what a code has opened, a lesson or a track, as a card with a start and a cancel button.
 * The two exported cards choose the texts and the picture; ScannedCard lays them out and holds the
 * one piece of state, whether the lock has opened. Until then UnlockAnimation takes the place of
 * the picture, and its onEnd swaps the two. Starting and cancelling are left to the callbacks, and
 * neither button waits for the animation.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getFormattedDateForCurrentLocale } from '#/models/helpers/dates';
import { getPreferedLocale } from '#/models/language/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Track } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { LessonPreviewImage } from '#/views/components/images/LessonPreviewImage';
import { TrackPreviewImage } from '#/views/components/images/TrackPreviewImage';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, scrim, secondaryText, white } from '#/views/components/theme/palette';
import { UnlockAnimation } from './UnlockAnimation';

type LessonProps = {
  lesson: Lesson;
  /**
   * With a session the label speaks of a live unlock, and the details can name its place and date.
   */
  liveSession?: LessonSession;
  design: Design;
  onStartLesson: () => void;
  onCancel: () => void;
};

export function ScannedLessonCard({ lesson, liveSession, design, onStartLesson, onCancel }: LessonProps) {
  const t = useTranslation();
  const locale = useAppSelector(getPreferedLocale);
  // Undefined without a session or a start date, and then dropped by the filter below. A place and
  // a date make two lines, one of them alone makes one, and neither leaves an empty string, for
  // which ScannedCard draws nothing.
  const date =
    liveSession?.startDate && getFormattedDateForCurrentLocale({ date: liveSession.startDate, format: 'LLL', locale });
  return (
    <ScannedCard
      {...{ design, onCancel }}
      label={t(liveSession ? 'global-user:scan.unlockLive' : 'global-user:scan.unlock')}
      title={lesson.title}
      details={[liveSession?.location?.name, date].filter(Boolean).join('\n')}
      wasUnlocked={Boolean(lesson.lessonActive)}
      onStart={onStartLesson}
    >
      <View style={styles.lessonPicture}>
        <LessonPreviewImage lesson={lesson} />
      </View>
    </ScannedCard>
  );
}

type TrackProps = { track: Track; design: Design; onStartTrack: () => void; onCancel: () => void };

/**
 * Passes no wasUnlocked, so the lock plays whenever the card is mounted. Without label and details
 * the title stands alone between the picture and the buttons.
 */
export function ScannedTrackCard({ track, design, onStartTrack, onCancel }: TrackProps) {
  return (
    <ScannedCard {...{ design, onCancel }} title={track.title} onStart={onStartTrack}>
      <TrackPreviewImage track={track} style={styles.trackPicture} imageStyle={styles.rounded} />
    </ScannedCard>
  );
}

type CardProps = {
  label?: string;
  title?: string;
  details?: string;
  /** The picture shows at once, without the lock that opens. */
  wasUnlocked?: boolean;
  design: Design;
  onStart: () => void;
  onCancel: () => void;
  children: ReactNode;
};

function ScannedCard({ label, title, details, wasUnlocked, design, onStart, onCancel, children }: CardProps) {
  const t = useTranslation();
  // The prop counts only at mounting. A lesson that turns active while the card is up therefore
  // cannot cut the animation short.
  const [isUnlocked, setIsUnlocked] = useState(wasUnlocked);
  return (
    <ModalLayer label={title} onBack={onCancel} style={styles.layer}>
      <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
        <View style={styles.stage}>
          {isUnlocked ? children : <UnlockAnimation color={design.mainColor} onEnd={() => setIsUnlocked(true)} />}
        </View>
        {!!label && <Text style={styles.text}>{label}</Text>}
        <Text role="heading" style={[styles.title, { color: design.mainColor }]}>
          {title}
        </Text>
        {!!details && <Text style={styles.text}>{details}</Text>}
        <RoundedButton
          look="primary"
          text={t('global-user:lesson.startPage.standard.start')}
          onPress={onStart}
          btnStyle={styles.button}
        />
        <RoundedButton
          text={t('global-user:cancel')}
          bgColor={darkGrey300}
          textColor={white}
          onPress={onCancel}
          btnStyle={styles.button}
        />
      </ScrollView>
    </ModalLayer>
  );
}

/**
 * The stage is 200 high, like the one in UnlockAnimation, so the texts beneath do not jump when
 * the picture replaces the lock. With flexGrow 0 the panel is as short as its content, which
 * scrolls once it passes maxHeight.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', padding: 16, backgroundColor: scrim },
  panel: { flexGrow: 0, width: '100%', maxWidth: 600, maxHeight: 600, borderRadius: 10, backgroundColor: white },
  content: { alignItems: 'center', gap: 12, padding: 16, paddingBottom: 24 },
  stage: { height: 200, alignItems: 'center', justifyContent: 'center' },
  lessonPicture: { width: 120, height: 120, overflow: 'hidden', borderRadius: 8 },
  trackPicture: { width: 180, borderRadius: 8 },
  rounded: { borderRadius: 8 },
  text: { fontSize: 15, textAlign: 'center', color: secondaryText },
  title: { marginBottom: 4, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  button: { width: 250, maxWidth: '100%', height: 46 },
});
