/*
 * Shows picture files side by side, all in boxes of one size. The row has its height before the
 * pictures are let in, so what lies below doesn't jump when they appear.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getTipFileAddress } from '#/models/offline/localPaths';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import { AfterEntrance } from './AfterEntrance';

export type FrameSize = { frameWidth?: number; frameHeight?: number };

type Props = FrameSize & {
  /** One file for each second. A missing one leaves its place empty. */
  frames: readonly (string | undefined)[];
};

export function FramesRow({ frames, frameWidth = SIDE, frameHeight = SIDE }: Props) {
  const size = { width: frameWidth, height: frameHeight };
  return (
    <View style={[styles.row, { height: frameHeight }]}>
      <AfterEntrance>
        {frames.map((frame, second) =>
          frame ? (
            <Image key={second} alt="" source={{ uri: getTipFileAddress(frame) }} style={size} />
          ) : (
            <View key={second} style={size} />
          ),
        )}
      </AfterEntrance>
    </View>
  );
}

/**
 * The defaults of the component above read this when it renders, by which time the module has
 * loaded.
 */
const SIDE = TRIMMER.ONE_SECOND_WIDTH;

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
