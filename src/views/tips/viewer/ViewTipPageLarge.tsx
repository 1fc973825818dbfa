/*
 * Lays out the viewer for desktop screens: a back header, then the blurred cover under a dark
 * shade, with a side panel and a white column over it. The panel and CurrentPage are given the
 * same viewer, so the marked button and the mounted page both follow its pageIndex. A question tip
 * has no panel and gets a wider column, 800 instead of 640.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getTipCoverImageUrl, isQuestionTip } from '#/models/tips/tipContent';
import { TIP_PAGES } from '#/models/tips/viewings/viewingSelectors';
import { BlurredBackgroundImage } from '#/views/components/images/BlurredBackgroundImage';
import {
  DESKTOP_CONTAINER_PADDING,
  DESKTOP_SIDEBAR_PADDINGS,
  DESKTOP_SIDEBAR_TOTAL_WIDTH,
} from '#/views/components/page/desktopConstants';
import { BackHeader } from '#/views/components/page/header/BackHeader';
import { pictureBackground, white } from '#/views/components/theme/palette';
import { TipContentPaneLarge } from './content/TipContentPaneLarge';
import { TipEndPage } from './end/TipEndPage';
import { TipQuizzQuestionPage } from './TipQuizzQuestionPage';
import type { TipViewer } from './useTipViewer';
import { ViewTipSidePanel } from './ViewTipSidePanel';

export function ViewTipPageLarge(viewer: TipViewer) {
  const { tip } = viewer;
  // The picture and the shade are absolutely positioned and come first, so that the panel and the
  // column are painted over them.
  return (
    <View style={styles.page}>
      <BackHeader />
      <View style={styles.row}>
        <BlurredBackgroundImage imageUrl={getTipCoverImageUrl(tip)} blurRadius={40} style={styles.picture} />
        <View style={styles.shade} />
        {!isQuestionTip(tip) && (
          <ScrollView style={styles.sidebar} contentContainerStyle={styles.sidebarContent}>
            <ViewTipSidePanel {...viewer} hasQuestion={!!viewer.question} />
          </ScrollView>
        )}
        <View style={[styles.column, { maxWidth: isQuestionTip(tip) ? 800 : 640 }]}>
          <CurrentPage {...viewer} />
        </View>
      </View>
    </View>
  );
}

/** The others are not mounted, so a video ends with its page. */
function CurrentPage(viewer: TipViewer) {
  const { pageIndex, question } = viewer;
  // A screen can stay mounted under another one, so the focus tells the content whether it is in
  // view.
  const isFocused = useIsFocused();
  if (pageIndex === TIP_PAGES.CONTENT)
    return <TipContentPaneLarge {...viewer} autoplay={viewer.isAutoplayEnabled} isVisible={isFocused} />;
  if (question && pageIndex === TIP_PAGES.QUESTION) {
    // The key gives another question a fresh component, without the state of the last one. The
    // page is mounted only while it is shown, hence the constant isVisible.
    return (
      <TipQuizzQuestionPage
        key={question._id}
        {...viewer}
        question={question}
        isVisible
        onValidateAnswer={viewer.onValidateQuestionAnswer}
      />
    );
  }
  // Also reached when the index is that of the question page but there is no question.
  return <TipEndPage {...viewer} invertColors isVisible />;
}

/**
 * The scale of 1.1 pushes the edges of the blurred picture past the row, which cuts them off. The
 * margin of the column adds up with the padding of the sidebar to exactly
 * DESKTOP_CONTAINER_PADDING between the card and the column.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: pictureBackground,
  },
  picture: { ...StyleSheet.absoluteFill, transform: [{ scale: 1.1 }] },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  sidebar: { flexGrow: 0, width: DESKTOP_SIDEBAR_TOTAL_WIDTH },
  sidebarContent: { paddingHorizontal: DESKTOP_SIDEBAR_PADDINGS, paddingVertical: DESKTOP_CONTAINER_PADDING },
  column: { flex: 1, marginHorizontal: DESKTOP_CONTAINER_PADDING - DESKTOP_SIDEBAR_PADDINGS, backgroundColor: white },
});
