/*
 * The content step of a video tip: the same article form as for an information tip, with a player
 * below it on one scrolling page. Both parts read the same tip, so a stored change to it reaches
 * the player's overlays as well as the form. The player is shown without its controls bar and
 * screen controls.
 */
import { StyleSheet, View } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipVideoOverlays } from '#/models/tips/video/overlays';
import type { ById } from '#/models/types';
import { KeyboardAvoidingContainer } from '#/views/components/page/KeyboardAvoidingContainer';
import { black } from '#/views/components/theme/palette';
import { TipsVideoPlayerWithFocus } from '#/views/content/video/timeline/TipsVideoPlayer';
import { centredForm, stepPage } from './columns';
import { EditContentNotionForm } from './EditContentNotionForm';
import { useNotionHandlers } from './useNotionHandlers';

type Props = { currentTip: Tip; categories?: ById<Category>; design: Design };

/** A video tip has its first sequence as its cover. */
export function EditContentVideoView({ currentTip, categories, design }: Props) {
  // Taking `onImageChange` out is what hides the cover chooser, since the form shows one whenever
  // it gets that handler. The other handlers pass through unchanged.
  const { onImageChange: _, ...handlers } = useNotionHandlers(currentTip.cid);
  return (
    <KeyboardAvoidingContainer useScrollView style={stepPage}>
      <EditContentNotionForm
        containerStyle={centredForm}
        tip={currentTip}
        categories={categories}
        design={design}
        {...handlers}
      />
      <View style={styles.band}>
        <View style={styles.video}>
          <TipsVideoPlayerWithFocus
            design={design}
            tips={currentTip}
            overlays={getTipVideoOverlays(currentTip)}
            hideVideoControlsBar
            showScreenControls={false}
          />
        </View>
      </View>
    </KeyboardAvoidingContainer>
  );
}

/**
 * The black band runs across the whole page, while the video in its middle grows no wider than
 * 480.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', backgroundColor: black },
  video: { width: '100%', maxWidth: 480 },
});
