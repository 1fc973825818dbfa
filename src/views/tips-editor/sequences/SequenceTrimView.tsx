/*
 * Puts the trimmer of a sequence above its help text. The frames come from the store by the
 * asset's cid and the duration from the asset itself, while the range belongs to the parent and
 * its changes are passed straight up.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getAssetFrameList } from '#/models/tips/video/frames';
import type { Range } from '#/models/tips/video/placement';
import type { TipAsset } from '#/models/tips/video/tipVideo';
import { getAssetDuration, getAssetUrl } from '#/models/tips/video/videoData';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { editorGrey, white } from '#/views/components/theme/palette';
import { AssetTrimmer } from '../trimmer/AssetTrimmer';

type Props = {
  asset: TipAsset;
  startPos: number;
  endPos: number;
  design: Design;
  pickerColor?: string;
  pickerFocusColor: string;
  onStartEndPosChange: (range: Range) => void;
};

export function SequenceTrimView({ asset, startPos, onStartEndPosChange, ...props }: Props) {
  const t = useTranslation();
  const frames = useAppSelector((state) => getAssetFrameList(state.memberTips.frames, asset.cid));
  const duration = getAssetDuration(asset);
  // Without an address or a duration there is nothing to lay the strip out against, so the help
  // text goes too.
  if (!getAssetUrl(asset) || !duration) return null;
  // The current time is tied to the start of the range: for 500 to 1500 the trimmer gets 500.
  return (
    <View style={styles.strip}>
      <AssetTrimmer
        {...props}
        trimmerStep={1000}
        duration={duration}
        startPos={startPos}
        currentTime={startPos}
        frames={frames}
        onChange={onStartEndPosChange}
      />
      <Text style={styles.help}>{t('global-user:tipsEdit.assets.trimHelpText')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingTop: 12, backgroundColor: editorGrey },
  help: { marginVertical: 12, marginHorizontal: 20, fontSize: 14, textAlign: 'center', color: white },
});
