/*
 * Shows one link in a modal that slides over the app, under a header with a close button, the
 * address and a button that hands the link to openUrl. The link decides the viewer: on Android a
 * PDF address goes to PdfDocument, and anything else goes to the web view. The modal keeps no open
 * state of its own. The cross and the system's close request both call closeLink, and the owner
 * must then remove the component.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { useEffect, useState } from 'react';
import { Linking, Modal, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/useTranslation';
import { getAccessToken } from '#/models/user/selectors';
import { isPdfAddress } from '#/models/web-content/outsideAddresses';
import { getDocsReaderUrl } from '#/services/content/addresses';
import { openUrl } from '#/services/links/openUrl';
import { useAppSelector } from '#/store/hooks';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { useFreeRotation } from '../media/orientation';
import { useIsPortrait } from '../media/useIsPortrait';
import { PdfDocument } from './PdfDocument';
import { WebContentCommonWebView } from './WebContentCommonWebView';

const OpenIcon = lineIcon(ExternalLink);

/** A web page or a document over the whole app, on a device. Turned on its side, it drops its header. */
export function LinkViewer({ link, closeLink }: { link: string; closeLink: () => void }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const accessToken = useAppSelector(getAccessToken);
  const isPortrait = useIsPortrait();
  // Starts as true, so the browser button is there until the platform has answered.
  const [canOpenUrlInApp, setCanOpenUrlInApp] = useState(true);
  useFreeRotation();
  // A rejected query keeps the last value, so the button is not lost to an error. The void
  // matters: React would take a returned promise for a cleanup function.
  useEffect(() => void Linking.canOpenURL(link).then(setCanOpenUrlInApp, () => {}), [link]);

  // Android's web view shows no documents by itself.
  const isAndroid = Platform.OS === 'android';
  // Only the web view uses this address. PdfDocument gets the bare link, because it fetches the
  // file itself.
  const uri = isAndroid ? getDocsReaderUrl({ docUrl: link, accessToken }) : link;
  // An iPad has no back button, and may never be held upright.
  const showsHeader = isPortrait || (Platform.OS === 'ios' && Platform.isPad);

  // On iOS a modal stays upright unless landscape is listed among its supported orientations. On
  // Android onRequestClose is the back button, which is the way out while the header is hidden.
  // The modal has its own native view tree, hence a SafeAreaProvider inside it.
  return (
    <Modal
      transparent
      animationType="slide"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={closeLink}
    >
      <SafeAreaProvider>
        <SafeAreaView style={styles.screen}>
          {showsHeader && (
            <View style={[styles.header, elevationStyles.lvl3, { backgroundColor: mainColor }]}>
              <IconButton
                accessibilityLabel={t('global-user:close')}
                Icon={CloseIcon}
                fill={white}
                iconStyle={styles.cross}
                onPress={closeLink}
              />
              <Text numberOfLines={1} style={styles.address}>
                {link}
              </Text>
              {canOpenUrlInApp && (
                <IconButton
                  accessibilityLabel={t('global-user:accessibilityLabel.media.openInBrowser')}
                  Icon={OpenIcon}
                  fill={white}
                  iconStyle={styles.open}
                  onPress={() => openUrl(link)}
                />
              )}
            </View>
          )}
          {isAndroid && isPdfAddress(link) ? (
            <PdfDocument url={link} />
          ) : (
            <WebContentCommonWebView uri={uri} title={link} color={mainColor} />
          )}
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

/**
 * The zIndex lifts the header over the page that is drawn after it, so its shadow stays visible.
 * The address takes the free width and thereby pushes the browser button to the far edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  header: { zIndex: 1, height: 50, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  cross: { width: 19, height: 19 },
  address: { flex: 1, fontSize: 15, color: white },
  open: { width: 25, height: 25 },
});
