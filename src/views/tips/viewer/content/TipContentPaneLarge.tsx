/*
 * Fills the desktop column for the content page, with the content above a coloured band that holds
 * the next button. A question tip returns early with its own view and has no band. For the others,
 * Content picks a bare video, an article or the full video page by type.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getTipContent, getTipCoverImageUrl, getTipTitle, getTipType, isQuestionTip } from '#/models/tips/tipContent';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { TipArticleView } from '#/views/content/frame/TipArticleView';
import { TipVideo } from '#/views/content/video/TipVideo';
import { TipVideoPage } from '#/views/content/video/TipVideoPage';
import { TipQuestionContentLarge } from '../../question-tip/TipQuestionContent';
import type { TipContentProps } from './TipContentPage';

/**
 * The onNext handler is split off for the button, so that just the content props are spread into
 * Content.
 */
export function TipContentPaneLarge({ onNext, ...content }: TipContentProps & { onNext: () => void }) {
  const { tip, design } = content;
  const t = useTranslation();
  // Comes after useTranslation, so that the hook runs for each kind of tip and the hook order
  // holds if the tip changes.
  if (isQuestionTip(tip)) return <TipQuestionContentLarge tip={tip} design={design} />;
  return (
    <>
      <View style={styles.content}>
        <Content {...content} />
      </View>
      <View style={[styles.band, { backgroundColor: design.mainColor }]}>
        <RoundedButton look="inverse" text={t('global-user:next')} onPress={onNext} btnStyle={styles.next} />
      </View>
    </>
  );
}

function Content(props: TipContentProps) {
  const { tip, design, isVisible } = props;
  switch (getTipType(tip)) {
    case TIPS_TYPE.TIPS:
    // The side panel prints the title and text of a tip without a type, so this case must stay
    // with the bare video, or the texts could appear twice.
    case undefined:
      return <Video {...props} />;
    case TIPS_TYPE.INFORMATION:
      return (
        <TipArticleView
          design={design}
          isActive={isVisible}
          title={getTipTitle(tip)}
          content={getTipContent(tip)}
          imageUrl={getTipCoverImageUrl(tip)}
        />
      );
    // The side panel has no texts of a podcast.
    default:
      return <TipVideoPage {...props} />;
  }
}

/** Its texts stand in the panel at the side. */
const Video = (props: TipContentProps) => (
  <ScrollView contentContainerStyle={styles.centred}>
    <View style={styles.videoBox}>
      <TipVideo {...props} showScreenControls={false} />
    </View>
  </ScrollView>
);

/**
 * With flexGrow the container fills the scroll view and a short video is centred in it; a taller
 * one makes it grow and scroll. In a column of 640 the padding leaves 600, of which the video
 * takes at most 520.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  band: { alignItems: 'center', paddingVertical: 12 },
  next: { width: 240, height: 42 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  videoBox: { width: '100%', maxWidth: 520, overflow: 'hidden', borderRadius: 5 },
});
