import { useEffect, useEffectEvent, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNotionSlideImage } from '#/models/chapters/chapterImages';
import { getNotionSlideshow } from '#/models/chapters/notions';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { CachedImage } from '#/views/components/images/CachedImage';
import { black } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import { restoreOrientation, useFreeRotation } from '../../media/orientation';
import { useFullScreenWhile } from '../../media/useFullScreenWhile';
import { useIsPortrait } from '../../media/useIsPortrait';
import type { PageProps } from '../../pageProps';
import { SlideshowEndScreen, SlideshowPaginator } from './slideshowControls';

/** Lets the screen turn upright before the next page is drawn. */
const TURN_BACK_MS = 250;

/** Pictures on black. The chapter's bar is hidden here, so its end screen is the way on. */
export function SlideshowPage({ notion, design, onEnd }: PageProps<'onEnd'>) {
  const t = useTranslation();
  const slides = getNotionSlideshow(notion);
  const [slideIdx, setSlideIdx] = useState(0);
  const [isPastLast, setIsPastLast] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const isPortrait = useIsPortrait();
  useFreeRotation();
  useFullScreenWhile(!isPortrait && !isLeaving);

  const goOn = useEffectEvent(() => {
    setIsLeaving(false);
    onEnd?.();
  });
  useEffect(() => (isLeaving ? runAfterInteractionsWithDelay(() => goOn(), TURN_BACK_MS) : undefined), [isLeaving]);

  const leave = () => {
    restoreOrientation();
    if (isPortrait) onEnd?.();
    else setIsLeaving(true);
  };

  // Without a slide there is still a way on.
  const endScreen = isPastLast || slides.length === 0;
  return (
    <View style={styles.page}>
      {isPortrait ? <NotionNameTitle notion={notion} design={design} /> : <StatusBar hidden />}
      <View style={[styles.page, styles.area]}>
        {slides.map((_slide, index) => (
          <SlideImage
            key={index}
            show={index === slideIdx}
            image={getNotionSlideImage(notion, index)}
            label={t('global-user:accessibilityLabel.media.slide', { position: index + 1, total: slides.length })}
          />
        ))}
        {endScreen ? (
          <SlideshowEndScreen onBack={slides.length > 0 ? () => setIsPastLast(false) : undefined} onContinue={leave} />
        ) : (
          <SlideshowPaginator
            isPortrait={isPortrait}
            isFirst={slideIdx === 0}
            onPrev={() => setSlideIdx(Math.max(slideIdx - 1, 0))}
            onNext={() => (slideIdx < slides.length - 1 ? setSlideIdx(slideIdx + 1) : setIsPastLast(true))}
          />
        )}
      </View>
    </View>
  );
}

/** All are mounted at once, so that each has loaded before its turn. */
function SlideImage({ show, image, label }: { show: boolean; image?: string | null; label: string }) {
  return (
    <CachedImage
      url={image}
      resizeMode="contain"
      accessibilityLabel={show ? label : undefined}
      style={[StyleSheet.absoluteFill, { opacity: Number(show) }]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' }, area: { backgroundColor: black } });
