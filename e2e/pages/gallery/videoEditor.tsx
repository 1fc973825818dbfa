/*
 * Shows the video timeline and two trimmers on one invented tip, whose numbers of parts and texts
 * come from the page's options. The tip is built once, as the module loads, so every render hands
 * the views the same object. The frames go into the store from an effect, and straight to the film
 * trimmer as a prop. Both trimmers share one range, and what they change is reported through
 * `record`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createNumberArray } from '#/models/helpers/numbers';
import { LAYOUT_MODELS, TIPS_TIMELINE_COLORS } from '#/models/tips/tipsEnums';
import { getTipVideoOverlays } from '#/models/tips/video/overlays';
import type { Range } from '#/models/tips/video/placement';
import { getTipVideoDuration } from '#/models/tips/video/timelineParts';
import type { TipVideoMetaData } from '#/models/tips/video/tipVideo';
import { tipsSetAssetFrames } from '#/services/tips/editing/localActions';
import { useAppDispatch } from '#/store/hooks';
import { editorGrey, pickedTime } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { VideoTimelineHome } from '#/views/tips-editor/timeline/VideoTimelineHome';
import { AssetTrimmer } from '#/views/tips-editor/trimmer/AssetTrimmer';
import { TimelineTrimmer } from '#/views/tips-editor/trimmer/TimelineTrimmer';
import { options, record } from './kit';

/**
 * Parts of the timeline name this film by its `cid`. Its 20,000 ms match the twenty frames below
 * at one for each 1000.
 */
const FILM = { cid: 'film', type: 'video-generic', url: `${location.origin}/media/tips/shade.webm`, duration: 20_000 };

/** A browser cuts no frames. These show the second that each stands for. */
const FRAMES = createNumberArray(20).map((second) => {
  // Steps of 18 degrees take twenty frames once round the colour circle without a repeat: second 5
  // has hue 90, second 19 has 342.
  const drawing =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60"><path d="M0 0h60v60H0z" fill="hsl(${18 * second} 60% 80%)"/>` +
    `<text x="30" y="39" text-anchor="middle" font-family="sans-serif" font-size="26">${second}</text></svg>`;
  // The drawing holds quotes, spaces and percent signs, which have to be escaped to stand in a
  // data URL.
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
});

/**
 * `createVideo` can be called above its declaration because functions are hoisted. `FILM` is a
 * constant that it reads, so that has to stay above this line.
 */
const TIP = { cid: 'tip', notion: { video: [{ videoMetaData: createVideo() }] } };

/** `?sequences=12&texts=30`: a video over its timeline, and both trimmers. */
export function VideoEditor() {
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="VideoEditor" component={Views} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * May stand below `VideoEditor`, which reads it only on rendering, when the module has run to its
 * end.
 */
const Stack = createStackNavigator();

function Views() {
  const design = useDesign();
  const dispatch = useAppDispatch();
  // `void` makes the effect return undefined. React would otherwise take the result of the
  // dispatch for a cleanup function.
  useEffect(() => void dispatch(tipsSetAssetFrames({ asset: FILM, frames: FRAMES })), [dispatch]);
  const [time, setTime] = useState(2000);
  const [range, setRange] = useState<Range>([2500, 5000]);
  const common = { design, startPos: range[0], endPos: range[1], pickerColor: pickedTime, pickerFocusColor: '#11a4d9' };
  // Makes a handler that bears a name: `say('film')` called with [1000, 4000] stores that range
  // and records "film 1000 to 4000". As the range is shared, the other trimmer moves too.
  const say = (name: string) => (next: Range) => {
    setRange(next);
    record(`${name} ${next.join(' to ')}`);
  };
  return (
    <ScrollView>
      <View role="region" aria-label="Home" style={styles.home}>
        <VideoTimelineHome currentTip={TIP} design={design} />
      </View>
      <View role="region" aria-label="Timeline" style={styles.trimmer}>
        <TimelineTrimmer
          {...common}
          tips={TIP}
          duration={getTipVideoDuration(TIP)}
          currentTime={time}
          overlays={getTipVideoOverlays(TIP)}
          selectedOverlay={getTipVideoOverlays(TIP)[1]}
          onChangeFinish={say('range')}
          onTimeChange={([next]) => {
            setTime(next);
            record(`time ${next}`);
          }}
        />
      </View>
      <View role="region" aria-label="Film" style={styles.trimmer}>
        <AssetTrimmer {...common} duration={FILM.duration} trimmerStep={1000} frames={FRAMES} onChange={say('film')} />
      </View>
    </ScrollView>
  );
}

/** Every fourth part is a pause, and the texts take turns among the layouts. */
function createVideo(): TipVideoMetaData {
  const timeline = createNumberArray(Number(options.get('sequences'))).map((index) => {
    // Starts begin again at 0 after sixteen parts. The latest moving part runs from 14,000 to
    // 16,500, so none passes the end of the film.
    const startPos = 1000 * (index % 16);
    // A pause stands on one instant of the film: part 3 starts and ends at 3000, and only its
    // `duration` of 2000 gives it length.
    const isPause = index % 4 === 3;
    return {
      ...{ cid: `part-${index}`, assetId: FILM.cid, startPos },
      endPos: isPause ? startPos : startPos + 2500,
      duration: isPause ? 2000 : 2500,
      editColor: isPause ? undefined : TIPS_TIMELINE_COLORS[index],
    };
  });
  const models = Object.values(LAYOUT_MODELS.OVERLAYS);
  // Texts start 900 apart and last 2000, so they overlap: the third starts at 1800, before the
  // first ends at 2000.
  const texts = createNumberArray(Number(options.get('texts'))).map((index) => ({
    ...{ cid: `text-${index}`, startPos: 900 * index, endPos: 900 * index + 2000 },
    content: { value: `Text ${index + 1}`, layoutModel: models[index % models.length] },
  }));
  // Adds up the durations, which gives places in the edited video and not in the film. Each part
  // is added before its insert is made, so `start` is then the end of that part. After three parts
  // of 2500 and a pause of 2000 it is 9500, and the insert covers 7500 to 9500.
  let start = 0;
  const inserts = timeline.flatMap(({ cid, startPos, endPos, duration }) => {
    start += duration;
    if (startPos !== endPos) return [];
    const content = { value: 'Look closely', layoutModel: LAYOUT_MODELS.INSERTS.FULL_SHADOW };
    return [{ cid: `of-${cid}`, startPos: start - duration, endPos: start, linkedTimelinePart: cid, content }];
  });
  return { assets: [FILM], timeline, overlays: [...texts, ...inserts] };
}

const styles = StyleSheet.create({
  home: { height: 720 },
  trimmer: { marginTop: 20, paddingVertical: 12, backgroundColor: editorGrey },
});
