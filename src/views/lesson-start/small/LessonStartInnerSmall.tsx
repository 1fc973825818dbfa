import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import { isLessonActivated } from '#/models/lessons/availability';
import { useAppSelector } from '#/store/hooks';
import { useAnimationValue } from '#/views/components/animation/animationValues';
import { useScrollAnimation } from '#/views/components/animation/scrollAnimations';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { white } from '#/views/components/theme/palette';
import { LessonSessionHorizontalList } from '#/views/sessions/start-page/LessonSessionHorizontalList';
import { LessonStartSessionActionsButtons } from '#/views/sessions/start-page/LessonStartSessionActionsButtons';
import { LessonStartMobileActionButtons } from '../actions/LessonStartMobileActionButtons';
import { LessonStartError } from '../LessonStartError';
import { LessonStartLoader } from '../LessonStartLoader';
import { MOBILE_COLUMN_WIDTH } from '../layoutConstants';
import type { LessonStartProps } from '../useLessonStartProps';
import { LessonStartMobileContent } from './LessonStartMobileContent';
import { HEADER_BAR_HEIGHT, LessonStartMobileHeaderBar } from './LessonStartMobileHeaderBar';
import { LessonStartMobileHeaderImage } from './LessonStartMobileHeaderImage';

const MAX_HEADER_SIZE = 345;

export function LessonStartInnerSmall(props: LessonStartProps) {
  const { design, user, lesson, sessions } = props;
  const t = useTranslation();
  const entrance = useEntrance(props.dimensions.height);
  const [isChoosingDate, setIsChoosingDate] = useState(false);

  return (
    <Animated.View style={[styles.page, entrance]}>
      {isChoosingDate && lesson ? (
        <>
          <HeaderBar title={t('global-user:lessonsSessions.chooseDate')} onBackPress={() => setIsChoosingDate(false)} />
          <LessonSessionHorizontalList
            {...{ sessions, design, lesson }}
            actualUser={user}
            contentContainerStyle={styles.dates}
            showsVerticalScrollIndicator={false}
          />
        </>
      ) : (
        <Overview {...props} onSeeOtherDatesPress={() => setIsChoosingDate(true)} />
      )}
    </Animated.View>
  );
}

function Overview(props: LessonStartProps & { onSeeOtherDatesPress: () => void }) {
  const { design, user, lessonErrorCode, nextSession, onlyShowSessions, dimensions } = props;
  const offset = useAnimationValue(0);
  const onScroll = useScrollAnimation({ animatedValue: offset, type: 'y' });

  const isLow = useAppSelector(isLowScreen);
  const size = Math.min(dimensions.width / 1.6, isLow ? dimensions.height / 3 : MAX_HEADER_SIZE);
  const threshold = size - HEADER_BAR_HEIGHT;
  const isTablet = dimensions.width >= MOBILE_COLUMN_WIDTH;
  const isLocked = !isLessonActivated(props.lesson, props.allLessonsActive, props.integrationType, props.now);
  const lesson = props.isLoading ? undefined : props.lesson;
  const barOpacity = offset.interpolate({
    inputRange: [threshold, threshold + 0.01],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <>
      <LessonStartMobileHeaderBar {...props} opacity={barOpacity} />
      {/* The actions stand at the bottom, but the keyboard comes to them first. */}
      <View style={styles.fromBottom}>
        <View style={styles.actions}>
          {lesson &&
            (onlyShowSessions ? (
              !props.retrySessions && (
                <LessonStartSessionActionsButtons {...{ design, lesson, user }} session={nextSession} />
              )
            ) : (
              <LessonStartMobileActionButtons {...props} lesson={lesson} isTablet={isTablet} />
            ))}
        </View>
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.scroll}
        >
          <LessonStartMobileHeaderImage {...props} size={size} isLocked={isLocked} />
          <View style={styles.column}>
            {!lesson && !lessonErrorCode && <LessonStartLoader />}
            <LessonStartError
              design={design}
              lessonErrorCode={lessonErrorCode}
              onRetry={props.onLessonErrorRetryPress}
            />
            {lesson && !lessonErrorCode && (
              <LessonStartMobileContent {...props} lesson={lesson} isLessonLocked={isLocked} isTablet={isTablet} />
            )}
          </View>
        </Animated.ScrollView>
      </View>
    </>
  );
}

/** Fades in while it rises from below the screen. A browser shows the page at once. */
function useEntrance(distance: number) {
  const isAnimated = Platform.OS !== 'web';
  const progress = useAnimationValue(0);

  useEffect(() => {
    if (isAnimated) Animated.timing(progress, { toValue: 1, delay: 225, duration: 275, useNativeDriver: true }).start();
  }, [isAnimated, progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  return isAnimated && { opacity: progress, transform: [{ translateY }] };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  fromBottom: { flex: 1, flexDirection: 'column-reverse' },
  actions: { zIndex: 1 },
  scroll: { flexGrow: 1, alignItems: 'center' },
  column: { flexGrow: 1, width: '100%', maxWidth: MOBILE_COLUMN_WIDTH },
  dates: { padding: 16 },
});
