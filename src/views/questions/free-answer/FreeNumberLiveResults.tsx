import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { SlideCarousel } from '#/views/components/paging/SlideCarousel';
import { Tab } from '#/views/components/paging/Tab';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { AnswersStatisticsBars } from './AnswersStatisticsBars';
import { ExpectedNumber } from './expectedAnswers';
import { FreeNumberClosestAnswers } from './FreeNumberClosestAnswers';

const TABS = [
  { key: 'Answers', titleKey: 'global-user:live.results.answers' },
  { key: 'statistics', titleKey: 'global-user:live.results.statistics' },
] as const;

export function FreeNumberLiveResults(props: FeedbackProps) {
  const t = useTranslation();
  const [index, setIndex] = useState(0);
  const { mainColor } = props.design;

  return (
    <JudgedFeedback {...props} disableAnimations={false} bodyStyle={styles.body}>
      <ExpectedNumber question={props.question} unitSize={14} />
      <View style={styles.tabView}>
        <View role="tablist" style={styles.tabs}>
          {TABS.map(({ key, titleKey }, tab) => (
            <Tab key={key} isActive={tab === index} onPress={() => setIndex(tab)} style={styles.tab}>
              <Text numberOfLines={1} style={[styles.title, tab === index && { color: mainColor }]}>
                {t(titleKey)}
              </Text>
            </Tab>
          ))}
        </View>
        <View style={styles.pages}>
          <SlideCarousel
            items={TABS}
            keyOf={({ key }) => key}
            renderSlide={({ key }) =>
              key === 'Answers' ? (
                <FreeNumberClosestAnswers {...props} />
              ) : (
                <AnswersStatisticsBars questionStats={props.questionStats} containerStyle={styles.bars} />
              )
            }
            index={index}
            onSnap={setIndex}
            swipeEnabled
            style={StyleSheet.absoluteFill}
          />
        </View>
      </View>
    </JudgedFeedback>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0, paddingTop: 4 },
  tabView: { flexGrow: 1, alignSelf: 'center', width: '80%', minWidth: 260, maxWidth: 520, marginTop: 8 },
  tabs: { height: 36, flexDirection: 'row' },
  tab: { flex: 1 },
  title: { fontSize: 14, fontWeight: '500', color: darkGrey300 },
  pages: { flexGrow: 1, minHeight: 180 },
  bars: { marginTop: 20 },
});
