/*
 * Runs a web page that draws the model and keeps the app's side of the conversation with it. The
 * model is part of the page's HTML, while labels and colours are posted to it as orders once it
 * reports that the model has loaded. The page reports taps, new labels and drags in return, and
 * the app draws the chosen label's card over it. A loader covers everything until the first orders
 * have had time to act.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Model3dConfig } from '#/models/chapters/pageContents';
import { getContentSettings } from '#/models/launch/selectors';
import { parseMessage, toScriptValue } from '#/platform/web-view/pageText';
import { WebView, type WebViewHandle } from '#/platform/web-view/WebView';
import { useAppSelector } from '#/store/hooks';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey100, darkGrey500, white } from '#/views/components/theme/palette';
import { PageFailure } from '../../frame/pageStates';
import { getViewerPage } from './getViewerPage';

type Point = { x: number; y: number; z: number };

export type AuthoringProps = {
  /** Labels can be placed and dragged. The caller keeps them, and gives them back in the configuration. */
  isPreview?: boolean;
  /**
   * The position is that of the authoring arrow, not of the click itself: an eighth of the model's
   * size off the surface, along its normal.
   */
  onAddLabelPosition?: (position: Point) => void;
  onUpdateLabelPosition?: (label: Point & { labelIndex: number }) => void;
};

type Props = AuthoringProps & { model3dConfig: Model3dConfig; loaderColor?: string; style?: StyleProp<ViewStyle> };

/**
 * These names must match what the page's scripts post. The cast in `receive` checks nothing, and
 * messages without a case there are ignored.
 */
type PageMessage =
  | { message: 'object has been loaded' | 'loadingProgress' | 'loadingFailed' | 'displayNothing' }
  | { message: 'displayLabel'; labelIndex: number }
  | { message: 'add a label'; point: Point }
  | { message: 'onUpdateLabelPosition'; labelIndex: number; newLabelPosition: Point };

/** Lets the page take its colours before it is seen. */
const REVEAL_DELAY_MS = 128;

/** A model to turn, zoom and pan, with numbered labels. A page of our own draws it, in a web view. */
export function Model3dViewer(props: Props) {
  // The HTML is also the key. Another model gives another text, and so a new Scene that starts
  // from `loading`; new labels or colours leave the text as it is, and the page with its camera
  // stays.
  const html = getViewerPage(props.model3dConfig, useAppSelector(getContentSettings), props.isPreview);
  return <Scene {...props} key={html} html={html} />;
}

function Scene({ html, model3dConfig, ...props }: Props & { html: string }) {
  const t = useTranslation();
  const page = useRef<WebViewHandle>(null);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'shown' | 'failed'>('loading');
  const [labelIndex, setLabelIndex] = useState<number>();
  // One flag for both phases, so that going from `loaded` to `shown` doesn't run the effect below
  // and send every order twice.
  const hasModel = phase === 'loaded' || phase === 'shown';

  // Orders wait for the model because the discs are sized by it. A later change of configuration
  // sends them all again, and within the delay it also restarts the timer.
  useEffect(() => {
    if (!hasModel) return;
    for (const order of toOrders(model3dConfig))
      page.current?.injectJavaScript(`window.postMessage(${toScriptValue(order)}, '*')`);
    const timer = setTimeout(() => setPhase('shown'), REVEAL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasModel, model3dConfig]);

  const receive = (text: string) => {
    const report = parseMessage(text) as PageMessage | undefined;
    switch (report?.message) {
      case 'object has been loaded':
        return setPhase('loaded');
      case 'loadingFailed':
        return setPhase('failed');
      case 'displayLabel':
        return setLabelIndex(report.labelIndex);
      case 'displayNothing':
        return setLabelIndex(undefined);
      case 'add a label':
        return props.onAddLabelPosition?.(report.point);
      case 'onUpdateLabelPosition':
        // Flattens the report: label 2 dropped at (1, 5, 3) reaches the caller as { labelIndex: 2,
        // x: 1, y: 5, z: 3 }. The index counts from zero.
        return props.onUpdateLabelPosition?.({ labelIndex: report.labelIndex, ...report.newLabelPosition });
    }
  };

  // The failure takes the web view's place, so a retry mounts a new one and loads the page from
  // the start.
  if (phase === 'failed') return <PageFailure onRetry={() => setPhase('loading')} />;
  // Looked up at each render, so an edited text shows at once and an index past the end of a
  // shortened list closes the card. Index 0 is a label too, hence the comparison with undefined.
  const label = labelIndex === undefined ? undefined : model3dConfig.labels?.[labelIndex];
  return (
    <View style={[styles.viewer, props.style]}>
      <WebView
        ref={page}
        source={{ html }}
        title={t('global-user:accessibilityLabel.media.model')}
        style={styles.viewer}
        allowFileAccess
        allowFileAccessFromFileURLs
        allowUniversalAccessFromFileURLs
        mixedContentMode="always"
        scrollEnabled={false}
        onMessage={receive}
        onError={() => setPhase('failed')}
      />
      {phase !== 'shown' && (
        <View style={[StyleSheet.absoluteFill, styles.loader]}>
          <ActivityIndicator aria-label={t('global-user:loading')} size={50} color={props.loaderColor} />
        </View>
      )}
      <LiveRegion role="status" style={styles.cardLayer}>
        {label && (
          <View style={[styles.card, elevationStyles.lvl2]}>
            <Text style={styles.cell}>{Number(labelIndex) + 1}</Text>
            <ScrollView style={styles.words}>
              <Text style={styles.cell}>{label.text || '...'}</Text>
            </ScrollView>
          </View>
        )}
      </LiveRegion>
    </View>
  );
}

/**
 * An empty list is still sent, and clears the discs; only missing labels send nothing. Sizes are
 * relative to the model, as the page scales each disc by modelSize / √3: 0.1 becomes about 0.58
 * for a model of size 10.
 */
function toOrders({ labels, ...look }: Model3dConfig) {
  const labelLook = {
    labelsSize: look.labelsSize ?? 0.1,
    labelsPastilleColor: look.labelsPastilleColor ?? 'white',
    labelsTextColor: look.labelsTextColor ?? 'black',
  };
  return [
    ...(labels ? [{ message: 'setLabels', labels, ...labelLook }] : []),
    { message: 'setLightColor', lightColor: look.lightColor ?? '#888' },
    { message: 'setBackgroundColor', backgroundColor: look.backgroundColor ?? '#215e89' },
  ];
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: white },
  loader: { alignItems: 'center', justifyContent: 'center', backgroundColor: white },
  cardLayer: {
    position: 'absolute',
    inset: 12,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  card: { maxWidth: '100%', maxHeight: '40%', flexDirection: 'row', borderRadius: 4, backgroundColor: white },
  words: { flexGrow: 0, borderLeftWidth: 1, borderColor: darkGrey100 },
  cell: { paddingHorizontal: 10, paddingVertical: 8, fontSize: 14, lineHeight: 18, color: darkGrey500 },
});
