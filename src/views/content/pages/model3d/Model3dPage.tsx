/*
 * Sets a 3D model under an optional title and hands the authoring props on to the viewer, which
 * does the rest.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EMPTY_MAP } from '#/models/helpers/collections';
import { white } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import type { PageProps } from '../../pageProps';
import { type AuthoringProps, Model3dViewer } from './Model3dViewer';

type Props = PageProps & AuthoringProps & { hideTitle?: boolean; style?: StyleProp<ViewStyle> };

/**
 * A notion without a configuration gets the shared EMPTY_MAP, not a new object: the viewer sends
 * its orders again whenever the configuration is another object.
 */
export function Model3dPage({ notion, design, hideTitle, style, ...authoring }: Props) {
  return (
    <View style={[styles.page, style]}>
      {!hideTitle && <NotionNameTitle notion={notion} design={design} />}
      <Model3dViewer {...authoring} model3dConfig={notion.model3dConfig ?? EMPTY_MAP} loaderColor={design.mainColor} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%', backgroundColor: white } });
