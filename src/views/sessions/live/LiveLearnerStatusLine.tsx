/*
 * Draws the bar with a learner's chat button and a counter for the current content of the live
 * session. Each of the two has its own condition, so the bar may stand empty but keeps its height.
 * In full screen nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { areCommentsAllowed } from '#/models/design/socialLearning';
import { isForumActive } from '#/models/lessons/lessonFields';
import { canPlayAllContents, getContentDataIndex, getLiveSequence } from '#/models/sessions/live/liveSequence';
import { useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { StatusCounter } from '../remote/cards/StatusCounter';
import { LiveSessionChatButton } from '../remote/LiveSessionChatButton';
import type { SessionScreenProps } from '../useSession';

export function LiveLearnerStatusLine({ liveSession, lesson, design }: SessionScreenProps<'liveSession' | 'lesson'>) {
  const t = useTranslation();
  const isFullScreen = useAppSelector((state) => state.appContextNatif.fullScreenOpen);
  // The selector stands left of the &&, so its hook runs on each render, whatever isForumActive
  // gives.
  const canDiscuss = useAppSelector(areCommentsAllowed) && isForumActive(lesson);
  // Counted from zero, and below zero when there is no place to show: an index of 2 reads as 3 in
  // the counter.
  const index = getContentDataIndex({ session: liveSession, lesson });
  if (isFullScreen) return null;

  return (
    <View style={styles.bar}>
      {canDiscuss && (
        <LiveSessionChatButton
          lessonSessionId={liveSession._id}
          design={design}
          size={30}
          containerStyle={styles.chat}
        />
      )}
      {index >= 0 && (
        <StatusCounter
          label={t(canPlayAllContents(liveSession) ? 'global-user:live.content' : 'global-user:live.question')}
          currentNumber={index + 1}
          maxNumber={getLiveSequence(liveSession, lesson).length}
          textColor={design.mainColor}
          textStyle={styles.counter}
        />
      )}
    </View>
  );
}

/**
 * The chat button is taken out of the row, so the counter stays centred with or without it. Its
 * top is (45 - 30) / 2 = 7.5, which centres it in the bar.
 */
const styles = StyleSheet.create({
  bar: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', backgroundColor: white },
  chat: { position: 'absolute', top: 7.5, left: 12 },
  counter: { fontSize: 14 },
});
