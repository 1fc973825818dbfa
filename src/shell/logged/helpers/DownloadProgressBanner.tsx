/*
 * Draws a strip along the bottom edge of its parent, with a progress bar fed by the download
 * progress in the store. That value decides whether the strip appears, and a local closed flag
 * overrules it. The bar is filled with the main colour, which is also the strip's background, so
 * its track takes the text colour to stand out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { getDownloadFilesProgress } from '#/models/offline/selectors';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

/** Shows while media are being downloaded for offline use. Once closed, it stays away. */
export function DownloadProgressBanner() {
  const t = useTranslation();
  const { mainColor, mainColorText } = useAppSelector(getDesign);
  // A missing progress becomes NaN, which fails the finite check below. A progress of 0 passes
  // through and shows an empty bar.
  const progress = useAppSelector(getDownloadFilesProgress) ?? Number.NaN;
  // Kept in component state, so it lasts while the banner stays mounted.
  const [closed, setClosed] = useState(false);
  // Stands after the hooks, which React needs to run in the same order at each render. A progress
  // of 99.5 still shows the strip; 100 hides it.
  if (closed || !Number.isFinite(progress) || progress >= 100) return null;

  return (
    <View style={[styles.strip, { backgroundColor: mainColor }]}>
      <Text style={[styles.text, { color: mainColorText }]}>{t('global-user:downloadInProgress')}</Text>
      <SlidingProgressBar
        progress={progress}
        barColor={mainColor}
        containerStyle={[styles.bar, { backgroundColor: mainColorText }]}
      />
      <Touchable aria-label={t('global-user:close')} onPress={() => setClosed(true)} style={styles.cross}>
        <CloseIcon fill={white} style={styles.crossIcon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    zIndex: 10,
  },
  text: { fontSize: 10 },
  bar: { width: 200, height: 5 },
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  crossIcon: { width: 19, height: 19 },
});
