/*
 * Shows the viewer as a header over a pager. The elements of all the tip's pages are built on each
 * render, and isVisible tells each one whether it is in front. The header and the pager both
 * report moves to changePage, so the position lives in the viewer alone.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { compact } from '#/models/helpers/collections';
import { isQuestionTip } from '#/models/tips/tipContent';
import { TIP_PAGES } from '#/models/tips/viewings/viewingSelectors';
import { StatusBarShade } from '#/views/components/page/StatusBarShade';
import { CubePager } from '#/views/components/paging/CubePager';
import { tipViewerBackground } from '#/views/components/theme/palette';
import { TipContentPage } from './content/TipContentPage';
import { TipEndPage } from './end/TipEndPage';
import { TipQuizzQuestionPage } from './TipQuizzQuestionPage';
import type { TipViewer } from './useTipViewer';
import { ViewTipHeader } from './ViewTipHeader';

export function ViewTipPageSmall(viewer: TipViewer) {
  const { tip, question, pageIndex, endIndex, changePage, onClose } = viewer;
  const isFocused = useIsFocused();
  // Autoplay depends on the page alone, while the visibility of the content also needs the focus
  // and so ends when another screen covers this one.
  const isOnContent = pageIndex === TIP_PAGES.CONTENT;
  const hasEndPage = !isQuestionTip(tip);

  // A position in this array has to equal pageIndex, so compact must leave no gap for a page the
  // tip lacks. With a question the end page stands at 2, without one at 1, and endIndex has to
  // agree.
  const pages = compact([
    <TipContentPage
      key="content"
      {...viewer}
      autoplay={viewer.isAutoplayEnabled && isOnContent}
      isVisible={isOnContent && isFocused}
    />,
    question && (
      <TipQuizzQuestionPage
        key={question._id}
        {...viewer}
        question={question}
        isVisible={pageIndex === TIP_PAGES.QUESTION}
        onValidateAnswer={viewer.onValidateQuestionAnswer}
      />
    ),
    hasEndPage ? <TipEndPage key="end" {...viewer} invertColors isVisible={pageIndex === endIndex} /> : undefined,
  ]);

  // A count of 0 hides the paginator for a question tip. While an answer is awaited, next is
  // barred on the page before the end: page 1 when endIndex is 2. An index past the array shows
  // the first page, so 2 with two pages becomes 0.
  return (
    <View style={styles.page}>
      {isFocused && <StatusBarShade color={tipViewerBackground} />}
      <ViewTipHeader
        actualIndex={pageIndex}
        nbrOfElements={hasEndPage ? pages.length : 0}
        onPrev={changePage}
        onNext={changePage}
        disableNext={viewer.awaitsAnswer && pageIndex + 1 === endIndex}
        onClosePress={onClose}
      />
      <CubePager pages={pages} index={pageIndex < pages.length ? pageIndex : 0} onIndexChange={changePage} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#1C1C1C' } });
