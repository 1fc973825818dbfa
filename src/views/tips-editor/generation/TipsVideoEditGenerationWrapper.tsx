/*
 * Chooses between a loading page and the editor by the progress of the tip's preparation. The
 * preparation starts when the wrapper is mounted, and `children` are not mounted before it reaches
 * 100. The loading page is a component of its own that only needs a progress and a way to close.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Tip } from '#/models/tips/tip';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { useTipPreparation } from './useTipPreparation';

type Props = { tips: Tip; onClose: () => void; children: ReactNode };

/** Holds the editor's screens back until the video's files and frames are on the device. */
export function TipsVideoEditGenerationWrapper({ tips, onClose, children }: Props) {
  // The hook lives here and not in the loader, so its state survives the switch from the loader to
  // the editor.
  const progress = useTipPreparation(tips);
  // The progress is the mean of files and frames: with all files here and half of the frames made
  // it is 75, and the loader stays. A draft gets 100 from the first render and never sees the
  // loader.
  return progress < 100 ? <TipsVideoLoader progress={progress} onClose={onClose} /> : children;
}

export function TipsVideoLoader({ progress, onClose }: { progress: number; onClose: () => void }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // Serves as the visible status and as the progress bar's label.
  const text = t('global-user:tipsEdit.loadTips');
  return (
    <View style={styles.page}>
      <IconButton
        Icon={CloseIcon}
        accessibilityLabel={t('global-user:close')}
        fill={bodyText}
        iconStyle={styles.cross}
        style={styles.close}
        onPress={onClose}
      />
      <Text role="status" style={styles.text}>
        {text}
      </Text>
      <SlidingProgressBar progress={progress} label={text} barColor={mainColor} containerStyle={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: white },
  close: { position: 'absolute', top: 16, left: 16 },
  cross: { width: 20, height: 20 },
  text: { fontSize: 16, color: bodyText },
  bar: { width: 200 },
});
