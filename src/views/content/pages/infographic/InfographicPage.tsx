/*
 * Shows a notion's picture and picks how it can be explored: by scrolling in a desktop browser, by
 * pinching and dragging elsewhere. Two measurements meet here: the area, from the layout, and the
 * picture's own size, known only once it has loaded. Together they give the drawn size, and the
 * picture's shape also decides whether the device may turn.
 */
import { useState } from 'react';
import { Platform, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop, isLargeScreen } from '#/models/app-context/screenSelectors';
import { getNotionImage } from '#/models/chapters/chapterImages';
import { useAppSelector } from '#/store/hooks';
import * as Animatable from '#/views/components/animation/animatable';
import { useLayout } from '#/views/components/hooks/useLayout';
import { CachedImage } from '#/views/components/images/CachedImage';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { black, white } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import { PageFailure } from '../../frame/pageStates';
import { useFreeRotation } from '../../media/orientation';
import { useFullScreenWhile } from '../../media/useFullScreenWhile';
import { useIsPortrait } from '../../media/useIsPortrait';
import type { PageProps } from '../../pageProps';
import { getInfographicSize, type Size } from './infographicSize';
import { PinchZoomView } from './PinchZoomView';

/** One large picture. A wide one lets the device turn, and a phone on its side gives it the whole screen. */
export function InfographicPage({ notion, design }: PageProps) {
  const t = useTranslation();
  const isLarge = useAppSelector(isLargeScreen);
  const scrolls = useAppSelector(isDesktop) && Platform.OS === 'web';
  const isPortrait = useIsPortrait();
  const { onLayout, width, height } = useLayout();
  const [image, setImage] = useState<Size>();
  const [hasFailed, setHasFailed] = useState(false);
  // Until the picture has loaded its shape is unknown, so nothing is unlocked. A square one
  // doesn't count as wide.
  useFreeRotation(image !== undefined && image.width > image.height);
  useFullScreenWhile(!isPortrait && !isLarge);

  const url = getNotionImage(notion, 'site', 'mobile');
  const area = { width, height };
  // Before loading, the picture simply gets the whole area. Afterwards a 1600 × 800 picture
  // becomes 400 × 200 in an upright area of 400 × 700, and 720 × 360 on a phone's side of 800 ×
  // 360.
  const size = image ? getInfographicSize(image, area, isPortrait, isLarge) : area;
  const label = notion.name || t('global-user:accessibilityLabel.media.picture');
  const picture = (
    <CachedImage url={url} isFullSize style={size} onLoad={setImage} onError={() => setHasFailed(true)} />
  );

  const drawPicture = () => {
    if (!url) return <PageFailure />;
    // Clearing the flag mounts the picture anew, which is what makes it load again.
    if (hasFailed) return <PageFailure onRetry={() => setHasFailed(false)} />;
    if (scrolls)
      return (
        <ScrollView role="img" aria-label={label} tabIndex={0}>
          {picture}
        </ScrollView>
      );
    // Turning the device changes the key, so a new view starts with a fresh zoom instead of a
    // scale and corner that belonged to the other layout.
    return (
      <PinchZoomView key={String(isPortrait)} label={label} visibleSize={area} contentSize={size}>
        {picture}
      </PinchZoomView>
    );
  };

  return (
    <View style={[styles.page, !isPortrait && styles.black]}>
      {isPortrait ? <NotionNameTitle notion={notion} design={design} /> : <StatusBar hidden />}
      <View style={[styles.page, isLarge && styles.white]} onLayout={onLayout}>
        {drawPicture()}
        <Animatable.View
          mounted={Boolean(url) && !image && !hasFailed}
          animation="fadeIn"
          delay={750}
          duration={325}
          unmountAnimation="fadeOut"
          style={[StyleSheet.absoluteFill, styles.white, styles.loader]}
        >
          <GridSpinner size={36} color={design.mainColor} />
        </Animatable.View>
      </View>
    </View>
  );
}

/**
 * The loader lies over the picture, also while it fades out, so it must let touches through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  black: { backgroundColor: black },
  white: { backgroundColor: white },
  loader: { alignItems: 'center', paddingTop: 100, pointerEvents: 'none' },
});
