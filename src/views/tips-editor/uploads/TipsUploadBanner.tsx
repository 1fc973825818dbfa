/*
 * Shows one progress bar, with a text if asked, for all the uploads of a tip. It is drawn while
 * some upload is in progress, or when there are several and every one has failed; otherwise it
 * takes no room. The counts come from the store, so it appears and goes by itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCurrentUploadsForTip, getUploadInError, getUploadInProgress } from '#/models/tips/editing/uploads';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = { currentTip: Tip; hasText?: boolean; style?: StyleProp<ViewStyle> };

/** How far the tip's files are on their way. It shows only while some are. */
export function TipsUploadBanner({ currentTip: { cid }, hasText, style }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const uploads = useAppSelector((state) => getCurrentUploadsForTip(state, cid));
  // Selecting the number and not the list means that a new list of the same length causes no
  // render.
  const waitingCount = useAppSelector((state) => getUploadInProgress(state, cid).length);
  const failedCount = useAppSelector((state) => getUploadInError(state, cid).length);

  // A single failure is mended by the next attempt, as a rule.
  const hasFailed = uploads.length > 1 && failedCount === uploads.length;
  // Two failures out of two pass this check, but one failed and one sent do not. With no uploads
  // and none waiting it returns here, before the division below could be by 0.
  if (!hasFailed && waitingCount === 0) return null;

  // A plain mean in which each file weighs the same, whatever its size: 1, 0.5 and 0 give 0.5.
  const progress = uploads.reduce((sum, upload) => sum + upload.progress, 0) / uploads.length;
  // Needed even without `hasText`, as it also labels the bar.
  const text = t(hasFailed ? 'global-user:tipsEdit.uploads.errorRetry' : 'global-user:tipsEdit.uploads.uploading');
  return (
    <View style={[styles.banner, style]}>
      {hasText && (
        <Text role="status" style={[styles.text, hasFailed && styles.failed]}>
          {text}
        </Text>
      )}
      <SlidingProgressBar progress={progress} label={text} barColor={mainColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 6, paddingHorizontal: 16, paddingVertical: 8 },
  text: { fontSize: 13, textAlign: 'center', color: bodyText },
  failed: { color: '#efb240' },
});
