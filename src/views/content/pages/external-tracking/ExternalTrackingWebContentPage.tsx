/*
 * Runs an outside course in a web view and polls for its results while there is a lesson record.
 * When a view asks to load an address, a filter from `launchRules` returns a step and `take`
 * carries it out: load it, open it in a second view, or open it on a click. The second view hides
 * the main one but leaves it mounted, so the course is still there when the back button clears the
 * separate address.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getWebContentUserAgent } from '#/models/chapters/userAgents';
import { getContentSettings } from '#/models/launch/selectors';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getAccessToken } from '#/models/user/selectors';
import {
  filterMainRequest,
  filterSecondRequest,
  isDocumentLike,
  type LaunchStep,
} from '#/models/web-content/launchRules';
import { onOwnApi, withParameters } from '#/models/web-content/outsideAddresses';
import type { WebViewHandle } from '#/platform/web-view/WebView';
import { pollOnLessonActive } from '#/services/active-lessons/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { darkGrey500 } from '#/views/components/theme/palette';
import { PageLoader } from '../../frame/pageStates';
import type { PageProps } from '../../pageProps';
import { CornerButton } from '../../web/CornerButton';
import { BackIcon, FullScreenContentWrapper } from '../../web/FullScreenContentWrapper';
import { WebContentCommonWebView } from '../../web/WebContentCommonWebView';
import { openOnClick, WATCH_LAUNCH_BUTTON } from './launchScripts';

/** By this the outside platforms know that they are shown inside the app. */
const USER_AGENT_SUFFIX = 'VIDODARIRIZORU_RARORI_ZIV';

/** A course of another learning platform, which reports its results to our server. */
export function ExternalTrackingWebContentPage({ notion, design, lessonActive }: PageProps<'lesson' | 'lessonActive'>) {
  const t = useTranslation();
  const settings = useAppSelector(getContentSettings);
  const access_token = useAppSelector(getAccessToken);
  const isLarge = useAppSelector(isLargeScreen);
  const mainView = useRef<WebViewHandle>(null);
  // A ref and not state, as nothing on screen depends on it.
  const hasLoaded = useRef(false);
  const [displayBackButton, setDisplayBackButton] = useState(false);
  // While this is set, the second view is shown and the main one is hidden.
  const [urlRequireSeparateWebview, setSeparateUrl] = useState<string>();
  usePolling(lessonActive);

  const isWeb = Platform.OS === 'web';
  const { webContentUrl } = notion;
  // Without an address the view shows the default page, whose owner has no use for the token.
  const uri =
    webContentUrl && withParameters(isWeb ? onOwnApi(webContentUrl, settings) : webContentUrl, '?', { access_token });
  const shared = {
    title: notion.name,
    color: design.mainColor,
    userAgent: getWebContentUserAgent(notion, Platform.OS, USER_AGENT_SUFFIX),
    // Both views report here, so a document in either one brings up the back button.
    onNavigationStateChange: (state: { url: string }) => setDisplayBackButton(isDocumentLike(state.url)),
  };

  // The result answers the view's question whether to load the address. Only `load` gives true, so
  // an address that is opened apart or on a click is not loaded in the view that asked.
  const take = (step: LaunchStep) => {
    if (step.kind === 'openApart') setSeparateUrl(step.url);
    // The script only adds a listener to the main view's page; the address opens once the launch
    // content is clicked.
    if (step.kind === 'openOnClick') mainView.current?.injectJavaScript(openOnClick(step.url));
    return step.kind === 'load';
  };
  // The main view steps back only when a document was reported. If just the separate address is
  // set, the main view keeps its place and simply comes into sight again.
  const goBack = () => {
    if (displayBackButton) mainView.current?.goBack();
    setSeparateUrl(undefined);
    // Hides the button at once; the next navigation report shows it again if that address is a
    // document too.
    setDisplayBackButton(false);
  };

  return (
    <FullScreenContentWrapper
      canGoOutOfFullScreen
      disableFullScreenButton
      shouldBeFullScreen={isWeb && isLarge}
      closeButtonColor={design.mainColor}
    >
      {(displayBackButton || !!urlRequireSeparateWebview) && (
        <View style={styles.bar}>
          <CornerButton
            accessibilityLabel={t('global-user:back')}
            position="topLeft"
            Icon={BackIcon}
            iconColor={darkGrey500}
            onPress={goBack}
          />
        </View>
      )}
      {!!urlRequireSeparateWebview && (
        <WebContentCommonWebView
          {...shared}
          uri={urlRequireSeparateWebview}
          onShouldStartLoadWithRequest={(request) => take(filterSecondRequest(request.url))}
        />
      )}
      <View style={urlRequireSeparateWebview ? styles.hidden : styles.main}>
        <WebContentCommonWebView
          {...shared}
          setRef={mainView}
          uri={uri}
          renderLoading={() => <PageLoader size={56} />}
          onShouldStartLoadWithRequest={(request) => take(filterMainRequest(request.url))}
          onWebViewLoad={() => {
            // Only the first load injects the script. A second injection into the same page would
            // start another interval with its own `launch` function, so the button would get two
            // listeners and one click would open the activity twice.
            if (!hasLoaded.current && !isWeb) mainView.current?.injectJavaScript(WATCH_LAUNCH_BUTTON);
            hasLoaded.current = true;
          }}
        />
      </View>
    </FullScreenContentWrapper>
  );
}

/** The answers bring in the results. A failure ends it for this visit. */
function usePolling(record: LessonActive | undefined) {
  const dispatch = useAppDispatch();
  // As an effect event, `start` reads the latest record without being a dependency of the effect.
  // The empty `error` handler takes in a failed poll, and the course stays on screen.
  const start = useEffectEvent(() => record && dispatch(pollOnLessonActive(record)).subscribe({ error: () => {} }));
  // The effect depends on whether there is a record, not on the object itself. A new object with
  // each answer would otherwise stop the polling and start it again.
  const hasRecord = record !== undefined;
  useEffect(() => {
    const polling = hasRecord ? start() : undefined;
    // Runs when the page goes or the record disappears. Without a record there is no subscription,
    // hence the `?.`.
    return () => polling?.unsubscribe();
  }, [hasRecord]);
}

const styles = StyleSheet.create({
  bar: { zIndex: 1, height: 40 },
  main: { flex: 1 },
  hidden: { display: 'none' },
});
