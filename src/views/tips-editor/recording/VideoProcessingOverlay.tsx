/*
 * Fills its parent with a white layer holding the processing animation, and optionally a text and
 * a progress bar. It sits in a live region with the role of a status, so assistive technology can
 * announce it. The timeline page shows it with the progress of a build, the recorder without a bar
 * during an import.
 */
import { StyleSheet } from 'react-native';
import type { Design } from '#/models/design/design';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { ProcessingAnimation } from './ProcessingAnimation';

type Props = {
  design: Pick<Design, 'mainColor'>;
  text?: string;
  /** From 0 to 100. */
  progress?: number;
  /**
   * Needed to drop the bar: leaving out `progress` alone still draws it.
   */
  hideProgress?: boolean;
};

/** Covers what it is placed in while a video is being cut. */
export function VideoProcessingOverlay({ design, text, progress, hideProgress }: Props) {
  // `text` also serves as the bar's label, so a bar without text has no label either.
  return (
    <LiveRegion role="status" style={[StyleSheet.absoluteFill, styles.layer]}>
      <ProcessingAnimation color={design.mainColor} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {!hideProgress && (
        <SlidingProgressBar progress={progress} label={text} barColor={design.mainColor} containerStyle={styles.bar} />
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24, backgroundColor: white },
  text: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  bar: { width: 200 },
});
