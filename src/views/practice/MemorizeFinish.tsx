import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { getDrillVerdict } from '#/models/revision/drillVerdict';
import { currentRevisionQuizzes } from '#/models/revision/pools';
import { isDrillUnderWay } from '#/models/revision/selectors';
import { goToHome } from '#/navigation/actions/drawer';
import { backToMemorize } from '#/navigation/actions/practice';
import { toggleDrawer } from '#/navigation/navigationService';
import { finishRevision } from '#/services/revision/actions';
import { resetRevisionSession } from '#/services/revision/drillActions';
import { useAppDispatch, useAppSelector, useAppStore } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { ProgressBar } from '#/views/components/progress/ProgressBar';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, pageBackground, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfileAvatarProgress } from '#/views/components/user/ProfileAvatarProgress';
import { BackToPlay } from '#/views/lesson/finish/BackToPlay';

const MAX_WIDTH = 1024;

const EndDrawing = lineIcon(ClipboardCheck, { strokeWidth: 1.1 });

/** Showing the result ends the drill, so it waits for the last answer or the end of the time. */
export function MemorizeFinish() {
  const store = useAppStore();
  const [isUnderWay] = useState(() => isDrillUnderWay(store.getState(), Date.now()));
  return isUnderWay ? <BackToPlay screen="MemorizeFollow" /> : <DrillResult />;
}

function DrillResult() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const { width } = useAppSelector(getWindowDimensions);
  const { answers, pointsWon, successRatio } = useAppSelector(currentRevisionQuizzes);

  const finish = useEffectEvent(() => dispatch(finishRevision(pointsWon)));
  useEffect(() => finish(), []);

  const restart = () => {
    dispatch(resetRevisionSession());
    dispatch(backToMemorize());
  };

  const verdict = getDrillVerdict(successRatio);
  const answerCount = Object.keys(answers).length;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={[styles.top, { backgroundColor: mainColor }]}>
        <Text role="heading" aria-level={1} style={[styles.title, { color: mainColorText }]}>
          {t(`global-user:memorize.messages.${verdict}.top`)}
        </Text>
        <Text style={[styles.message, { color: mainColorText }]}>
          {t(`global-user:memorize.messages.${verdict}.bottom`)}
        </Text>
      </View>
      <EndDrawing fill={mainColor} style={styles.drawing} />
      <View style={styles.card}>
        <Text style={styles.figure}>{`${Math.round(successRatio)}% ${t('global-user:memorize.success')}`}</Text>
        <ProgressBar
          progress={successRatio / 100}
          fill={mainColor}
          style={{ width: Math.min(width, MAX_WIDTH) - 80 }}
        />
        <View style={styles.points}>
          <ProfileAvatarProgress size={80} onPress={toggleDrawer} />
          <View style={styles.pointsBar}>
            <Text style={styles.figure}>{`${t('global-user:revisionPointsWon')}: ${pointsWon}/${answerCount}`}</Text>
            <ProgressBar progress={pointsWon / Math.max(answerCount, 1)} fill={mainColor} style={styles.shortBar} />
          </View>
        </View>
      </View>
      <View style={styles.buttons}>
        <RoundedButton
          look="primary"
          size="large"
          text={t('global-user:memorize.reviewLesson')}
          btnStyle={styles.button}
          onPress={restart}
        />
        <RoundedButton
          look="primary"
          size="large"
          text={t('global-user:memorize.newLesson')}
          btnStyle={styles.button}
          onPress={() => dispatch(goToHome())}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: pageBackground },
  page: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', gap: 24, paddingBottom: 24 },
  top: { gap: 12, paddingVertical: 48, paddingHorizontal: 24 },
  title: { fontSize: 25, fontWeight: 'bold', textAlign: 'center' },
  message: { fontSize: 15, lineHeight: 21, textAlign: 'center' },
  drawing: { width: 100, height: 100, alignSelf: 'center' },
  card: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    padding: 20,
    borderRadius: 8,
    backgroundColor: white,
    ...elevationStyles.lvl2,
  },
  figure: { fontSize: 16, fontWeight: 'bold', color: bodyText },
  points: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 12 },
  pointsBar: { flexShrink: 1, gap: 12 },
  shortBar: { width: 120 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, paddingHorizontal: 20 },
  button: { minWidth: 160 },
});
