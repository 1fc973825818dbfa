/*
 * Plays a notion's remote activity in a web view that fills the page below its title. The address
 * comes from the notion's data and the token from the store; both meet in the web view's address,
 * where the token travels as the `access_token` parameter.
 */
import { StyleSheet, View } from 'react-native';
import { DESKTOP_USER_AGENT } from '#/models/chapters/userAgents';
import { getAccessToken } from '#/models/user/selectors';
import { getH5pInsets } from '#/models/web-content/h5p';
import { withParameters } from '#/models/web-content/outsideAddresses';
import { useAppSelector } from '#/store/hooks';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import type { PageProps } from '../../pageProps';
import { FullScreenContentWrapper } from '../../web/FullScreenContentWrapper';
import { WebContentCommonWebView } from '../../web/WebContentCommonWebView';

/** An activity that the platform's server plays, and which reports to it by itself. */
export function H5PContentPage({ notion, design }: PageProps) {
  const token = useAppSelector(getAccessToken);
  const { contentPlayerUrl, contentType } = notion.h5pData ?? {};
  // Both are needed before anything is drawn, the title included. The selector keeps the page
  // subscribed, so it appears by itself once the store has a token.
  if (!contentPlayerUrl || !token) return null;

  return (
    <FullScreenContentWrapper>
      <NotionNameTitle notion={notion} design={design} />
      <View style={[styles.area, getH5pInsets(contentType)]}>
        <WebContentCommonWebView
          uri={withParameters(contentPlayerUrl, '&', { access_token: token })}
          title={notion.name}
          userAgent={DESKTOP_USER_AGENT}
          allowsFullscreenVideo
        />
      </View>
    </FullScreenContentWrapper>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
